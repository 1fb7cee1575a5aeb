/*
 * Loads the tutorial steps that are left for the person, starts the tour with them, and saves the
 * progress that the tour reports. The children are returned unchanged and don't wait for the
 * query.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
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

/** Starts the tour over its children, once, if the person hasn't seen all of it. */
export function OnboardingTourContainer({ componentId, children }: Props) {
  const { data, previousData, loading, refetch } = useUserTutorialsQuery(
    { input: tourInput },
    { canWait: true },
  );
  const updateUserTutorials = useUpdateUserTutorialsMutation();
  useFreshData({ componentId, loading, alwaysRefetchOnAppear: false, refetch });

  // Passed to `startTour` as its callback. The mutation gets the same `tourInput` as the query, so
  // its answer refreshes the steps held there.
  async function record(completedSteps: string[], remainingSteps: string[]) {
    const { platform } = tourInput;
    const input = { completedSteps, remainingSteps, tutorialId: ITutorialId.Onboarding, platform };
    await runSingleMutation(updateUserTutorials({ variables: { input, tutorialInput: tourInput } }), {
      mayBeCutOff: true,
    });
  }

  // With `previousData`, so that the tour doesn't start again when the answer is dropped and loaded anew.
  const me = data?.me ?? previousData?.me;
  const isKnown = !!me;
  // An effect event reads the latest steps without being a dependency of the effect.
  const start = useEffectEvent(() => startTour(me?.tutorials?.onboarding?.remainingSteps ?? [], record));
  // Depends on whether the person is known, not on the steps. Otherwise each saved step would
  // change the data and start the tour again.
  useEffect(() => {
    if (isKnown) start();
  }, [isKnown]);

  return children;
}
