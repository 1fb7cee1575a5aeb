import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useOnboardingState } from "#/data/store/onboarding";
import { getOnboardingDemoModeStartModal } from "#/layouts/onboarding";
import { navigation } from "#/platform/navigation/navigation";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

/** In milliseconds: the person should see the tabs before anything covers them. */
const DELAY = 3000;

const OnboardingFeaturesSheet = showWhenLoaded(
  loadOnce(async () => (await import("#/onboarding/shared/OnboardingFeaturesSheet")).OnboardingFeaturesSheet),
);

/**
 * Greets the creator of a new organization with the sheet of its features or, if that isn't due, with the offer of the
 * demo mode. The caller renders the sheet, whose code and data are loaded only when it is due.
 */
export function useWelcome(): { featuresSheet: ReactNode } {
  const { shouldShowFeaturesSheet = false, shouldShowDemoModeStartModal = false } = useOnboardingState();
  const [isSheetOpen, setSheetOpen] = useState(false);

  const isSheetComing = useDelay(shouldShowFeaturesSheet, () => setSheetOpen(true));
  useDelay(shouldShowDemoModeStartModal && !shouldShowFeaturesSheet, () =>
    navigation.showModal(getOnboardingDemoModeStartModal()),
  );

  return {
    featuresSheet: (isSheetComing || isSheetOpen) && (
      <OnboardingFeaturesSheet show={isSheetOpen} onClose={() => setSheetOpen(false)} />
    ),
  };
}

/**
 * Runs the action some time after it became due, and returns whether it is still waiting. The wait goes on when `isDue`
 * becomes false again: the sheet resets its flag as soon as it is mounted, long before it opens.
 */
function useDelay(isDue: boolean, action: () => void): boolean {
  const [wasDue, setWasDue] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  if (isDue !== wasDue) {
    setWasDue(isDue);
    if (isDue) setWaiting(true);
  }

  const act = useEffectEvent(action);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => {
      setWaiting(false);
      act();
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting;
}
