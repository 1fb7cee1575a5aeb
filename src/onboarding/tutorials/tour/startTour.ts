import { getOnboardingTourModal, getOnboardingTourOverlay } from "#/layouts/onboarding";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import { findNextStep, INTRO } from "#/onboarding/tutorials/tour/tourSteps";
import { getTree, navigation } from "#/platform/navigation/navigation";

type Recorder = ScreenProps["overlays.onboardingtour"]["onUpdateUserTutorials"];

const TOUR_SCREENS: readonly string[] = [
  "modals.onboardingtour",
  "overlays.onboardingtour",
] satisfies ScreenName[];

/** The tour outlives the content that began it, which begins anew whenever offline mode ends. */
function isUnderWay(): boolean {
  const { modals, overlays } = getTree();
  return [...modals.flatMap(({ screens }) => screens), ...overlays].some(({ name }) =>
    TOUR_SCREENS.includes(name),
  );
}

/** Welcomes the person, or goes on where they left off. */
export function startTour(remaining: readonly string[], onUpdateUserTutorials: Recorder): void {
  const onStart = () => {
    if (!isUnderWay() && findNextStep(remaining))
      void navigation.showOverlay(getOnboardingTourOverlay({ onUpdateUserTutorials }));
  };
  if (!remaining.includes(INTRO)) onStart();
  else if (!isUnderWay())
    void navigation.showModal(getOnboardingTourModal({ onStart, onUpdateUserTutorials }));
}
