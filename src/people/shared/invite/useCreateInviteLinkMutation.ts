import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateInviteLinkDocument } from "#/people/shared/invite/CreateInviteLink.generated";

/** The answer contains the organization's links, but not the shared work order: the cache learns of its link here. */
export const useCreateInviteLinkMutation = () =>
  saveInTurn(
    useZLMutation(CreateInviteLinkDocument, {
      update(cache, { data }, { variables }) {
        const id = variables.input.workOrderId;
        if (id && data?.createInviteLink?.success)
          cache.modify({
            id: cache.identify({ __typename: "WorkOrder", id }),
            fields: { hasInviteLink: () => true },
          });
      },
    }),
    "inviteLink",
  );
