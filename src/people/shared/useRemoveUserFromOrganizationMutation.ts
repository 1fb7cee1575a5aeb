import { use } from "react";
import { removeFromCachedLists } from "#/data/graphql/cachedLists";
import { ensureOrganizationId } from "#/data/graphql/client";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { RemoveUserFromOrganizationDocument } from "#/people/shared/RemoveUserFromOrganization.generated";
import { AuthUserContext } from "#/session/AuthUserContext";

/** People who remove themselves are switched to the organization that the service names, or to none. */
export function useRemoveUserFromOrganizationMutation() {
  const { user, organization } = use(AuthUserContext);
  const [mutate] = useZLMutation(RemoveUserFromOrganizationDocument, {
    update(cache, { data }) {
      const answer = data?.removeUserFromOrganization;
      if (!user || !answer?.success || !answer.removedUserId) return;
      if (answer.removedUserId === user.id)
        void ensureOrganizationId(answer.newDefaultOrganizationId ?? null, { ensureReset: true });
      else if (organization)
        removeFromCachedLists(
          cache,
          { __typename: "User", id: answer.removedUserId },
          { owner: { __typename: "Organization", id: organization.id }, field: "users2" },
        );
    },
  });
  return mutate;
}
