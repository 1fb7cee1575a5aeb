/*
 * Removes a user from the organization and, once the answer is there, adjusts what the app holds.
 * Removing somebody else takes them out of the organization's cached `users2` lists; removing
 * oneself changes the session instead.
 */
import { use } from "react";
import { removeFromCachedLists } from "#/data/graphql/cachedLists";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { switchOrganization } from "#/layouts/organization";
import { RemoveUserFromOrganizationDocument } from "#/people/shared/RemoveUserFromOrganization.generated";
import { AuthUserRefetchContext, useAuthUserRole } from "#/session/AuthUserContext";

/** People who remove themselves are switched to the organization that the service names, or to none. */
export function useRemoveUserFromOrganizationMutation() {
  const { user, organization } = useAuthUserRole();
  const refetchAuthUser = use(AuthUserRefetchContext);
  const [mutate] = useZLMutation(RemoveUserFromOrganizationDocument, {
    update(cache, { data }) {
      const answer = data?.removeUserFromOrganization;
      // A failed answer, or one without the removed user's id, leaves cache and session alone.
      if (!user || !answer?.success || !answer.removedUserId) return;
      const toOrganizationId = answer.newDefaultOrganizationId;
      // If the answer names no organization, the signed-in user is fetched again. `void` because a
      // cache update can't wait for either promise.
      if (answer.removedUserId === user.id)
        void (toOrganizationId ? switchOrganization({ toOrganizationId }) : refetchAuthUser());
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
