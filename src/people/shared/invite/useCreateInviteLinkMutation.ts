import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateInviteLinkDocument } from "#/people/shared/invite/CreateInviteLink.generated";

/** The answer brings the organization's links, and so reaches the screens through the cache. */
export const useCreateInviteLinkMutation = () => useZLMutation(CreateInviteLinkDocument)[0];
