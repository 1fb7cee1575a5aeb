import { useZLMutation } from "#/data/graphql/useZLMutation";
import { UpdateUserTutorialsDocument } from "#/onboarding/shared/UpdateUserTutorials.generated";

/** Saves a tutorial's progress. The answer updates the queries with the same `tutorialInput`. */
export function useUpdateUserTutorialsMutation() {
  const [updateUserTutorials] = useZLMutation(UpdateUserTutorialsDocument);
  return updateUserTutorials;
}
