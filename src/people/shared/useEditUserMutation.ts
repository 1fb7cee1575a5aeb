import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditUserDocument } from "#/people/shared/EditUser.generated";

/** The screens get the changed user through the cache. */
export const useEditUserMutation = () => useZLMutation(EditUserDocument)[0];
