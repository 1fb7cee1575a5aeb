import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { type ITutorialId, ITutorialPlatform } from "#/data/schema.generated";
import { useUpdateUserTutorialsMutation } from "#/onboarding/shared/useUpdateUserTutorialsMutation";

const platform = ITutorialPlatform.Native;

/**
 * Returns a function that saves how a modal's tutorial has ended, so that the service doesn't offer it again. Nobody waits
 * for it: on a dead line, the modal would never close.
 */
export function useCloseTutorial(tutorialId: ITutorialId) {
  const updateUserTutorials = useUpdateUserTutorialsMutation();

  return (step: string): void =>
    void runSingleMutation(
      updateUserTutorials({
        variables: {
          input: { completedSteps: [step], remainingSteps: [], tutorialId, platform },
          tutorialInput: { platform, supportedSteps: [] },
        },
      }),
      { mayBeCutOff: true },
    );
}
