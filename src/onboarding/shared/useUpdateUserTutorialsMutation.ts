import { useZLMutation } from "#/data/graphql/useZLMutation";
import { UpdateUserTutorialsDocument } from "#/onboarding/shared/UpdateUserTutorials.generated";

/** Records a tutorial's progress. The answer reaches those who ask with the same `tutorialInput`. */
export function useUpdateUserTutorialsMutation() {
  const [updateUserTutorials] = useZLMutation(UpdateUserTutorialsDocument);
  return updateUserTutorials;
}
