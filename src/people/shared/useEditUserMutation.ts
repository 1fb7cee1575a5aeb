import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditUserDocument } from "#/people/shared/EditUser.generated";

/** The answer reaches the screens through the cache. */
export const useEditUserMutation = () => useZLMutation(EditUserDocument)[0];
