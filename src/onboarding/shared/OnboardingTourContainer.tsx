import { type ReactNode, useEffect, useEffectEvent } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialId } from "#/data/schema.generated";
import { useUpdateUserTutorialsMutation } from "#/onboarding/shared/useUpdateUserTutorialsMutation";
import { useUserTutorialsQuery } from "#/onboarding/shared/useUserTutorialsQuery";
import { startTour } from "#/onboarding/tutorials/tour/startTour";
import { tourInput } from "#/onboarding/tutorials/tour/tourSteps";
import { useFreshData } from "#/ui/query/useFreshData";

interface Props {
  componentId: string;
  children: ReactNode;
}

/** Shows its content in any case, and starts the tour over it, once, where steps remain. */
export function OnboardingTourContainer({ componentId, children }: Props) {
  const { data, previousData, loading, refetch } = useUserTutorialsQuery(
    { input: tourInput },
    { canWait: true },
  );
  const updateUserTutorials = useUpdateUserTutorialsMutation();
  useFreshData({ componentId, loading, alwaysRefetchOnAppear: false, refetch });

  async function record(completedSteps: string[], remainingSteps: string[]) {
    const { platform } = tourInput;
    const input = { completedSteps, remainingSteps, tutorialId: ITutorialId.Onboarding, platform };
    const run = await runSingleMutation(
      "OnboardingTourContainer",
      "handleUpdateUserTutorials",
      updateUserTutorials({ variables: { input, tutorialInput: tourInput } }),
    );
    if (!run.success) showErrorAlert(run.errors);
  }

  // An answer that is lost and comes again is no new beginning.
  const me = data?.me ?? previousData?.me;
  const isKnown = !!me;
  const start = useEffectEvent(() => startTour(me?.tutorials?.onboarding?.remainingSteps ?? [], record));
  useEffect(() => {
    if (isKnown) start();
  }, [isKnown]);

  return children;
}
