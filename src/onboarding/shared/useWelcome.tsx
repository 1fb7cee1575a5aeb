import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useOnboardingState } from "#/data/store/onboarding";
import { getOnboardingDemoModeStartModal } from "#/layouts/onboarding";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { navigation } from "#/platform/navigation/navigation";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

/** In milliseconds. The person sees the tabs before anything lies over them. */
const DELAY = 3000;

const OnboardingFeaturesSheet = showWhenLoaded(
  loadOnce(async () => (await import("#/onboarding/shared/OnboardingFeaturesSheet")).OnboardingFeaturesSheet),
);

/**
 * Greets the creator of an organization with what is due: the sheet of its features, else the offer of the demo.
 * The caller renders the sheet; nobody else loads its code or asks for its data.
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
 * Acts a while after something became due, and tells whether it still waits. Only the screen's end stops the wait:
 * the sheet clears its flag long before it opens.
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
