import { isFillingForm } from "#/layouts/forms";
import { getOnboardingTourModal, getOnboardingTourOverlay } from "#/layouts/onboarding";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import { findNextStep, INTRO } from "#/onboarding/tutorials/tour/tourSteps";
import { getTree, navigation } from "#/platform/navigation/navigation";
import { stacksOf } from "#/platform/navigation/tree";

type Recorder = ScreenProps["overlays.onboardingtour"]["onUpdateUserTutorials"];

const TOUR_SCREENS: readonly string[] = [
  "modals.onboardingtour",
  "overlays.onboardingtour",
] satisfies ScreenName[];

/** The content that starts the tour is mounted again whenever offline mode ends, while the tour may still be open. */
function isUnderWay(): boolean {
  const { modals, overlays } = getTree();
  return [...modals.flatMap(({ screens }) => screens), ...overlays].some(({ name }) =>
    TOUR_SCREENS.includes(name),
  );
}

/** Each step closes what is open on its tab, such as the work order of the notification that started the app. */
const hasOpenedSomething = () => stacksOf(getTree()).some(({ screens }) => screens.length > 1);

/** Starts with the welcome, or continues where the person left off. If they are busy, it waits for another start. */
export function startTour(remaining: readonly string[], onUpdateUserTutorials: Recorder): void {
  if (isUnderWay() || isFillingForm() || hasOpenedSomething()) return;
  // A second tap on the welcome's button finds it under way.
  const onStart = () => {
    if (!isUnderWay() && findNextStep(remaining))
      void navigation.showOverlay(getOnboardingTourOverlay({ onUpdateUserTutorials }));
  };
  if (!remaining.includes(INTRO)) onStart();
  else void navigation.showModal(getOnboardingTourModal({ onStart, onUpdateUserTutorials }));
}
