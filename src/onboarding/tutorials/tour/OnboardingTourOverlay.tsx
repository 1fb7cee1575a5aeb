import { useEffect, useRef, useState } from "react";
import type { LinkType } from "#/layouts/routing/LinkRecord";
import { routeInApp } from "#/layouts/routing/routeInApp";
import type { PropsOf } from "#/layouts/screens";
import { useUserTutorialsQuery } from "#/onboarding/shared/useUserTutorialsQuery";
import { OnboardingTourView } from "#/onboarding/tutorials/tour/OnboardingTourView";
import { findNextStep, getTourRecord, tourInput } from "#/onboarding/tutorials/tour/tourSteps";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"overlays.onboardingtour">;

/** In milliseconds: steps in quick succession are saved together. */
const RECORDING_DELAY = 500;

/** Keeps modals open: one of them may be the offer of the demo mode, which is made only once. */
const goTo = (type: LinkType) => routeInApp({ type }, { keepsModals: true });

/** Leads through the tabs, which remain usable meanwhile. */
export function OnboardingTourOverlay(props: Props) {
  const { data, ...query } = useUserTutorialsQuery({ input: tourInput });
  // With `previousData`, no error covers the tabs when the connection is lost or offline mode begins during the tour.
  const tutorials = (data ?? query.previousData)?.me?.tutorials;
  return (
    <StandardQueryHandlerContainer componentId={props.componentId} {...query}>
      {() => tutorials && <Tour {...props} remaining={tutorials.onboarding?.remainingSteps ?? []} />}
    </StandardQueryHandlerContainer>
  );
}

function Tour({ componentId, remaining, onUpdateUserTutorials }: Props & { remaining: readonly string[] }) {
  const [passed, setPassed] = useState<readonly string[]>([]);
  // Not cleared at the end: the last step is saved when the overlay has already closed.
  const recording = useRef<ReturnType<typeof setTimeout>>(undefined);
  const step = findNextStep(remaining, passed);

  useEffect(() => {
    if (step) goTo(step);
    else void navigation.dismissOverlay(componentId);
  }, [step, componentId]);

  if (!step) return null;

  const next = () => {
    const passedNow = [...passed, step];
    setPassed(passedNow);
    clearTimeout(recording.current);
    recording.current = setTimeout(
      () => onUpdateUserTutorials(...getTourRecord(remaining, passedNow)),
      RECORDING_DELAY,
    );
    if (!findNextStep(remaining, passedNow)) goTo("WORK_ORDER_CREATE");
  };
  const skip = () => {
    // Otherwise the delayed save would tell the service that some steps remain.
    clearTimeout(recording.current);
    onUpdateUserTutorials([], []);
    void navigation.dismissOverlay(componentId);
  };

  return <OnboardingTourView step={step} onNext={next} onSkip={skip} onPressTab={() => goTo(step)} />;
}
