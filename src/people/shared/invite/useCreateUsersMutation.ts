/*
 * Hands out just the mutate function, without the mutation's state.
 */
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateUsersDocument } from "#/people/shared/invite/CreateUsers.generated";

export const useCreateUsersMutation = () => useZLMutation(CreateUsersDocument)[0];
