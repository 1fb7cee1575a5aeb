import { use } from "react";
import { ensureOrganizationId } from "#/data/graphql/client";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { RemoveUserFromOrganizationDocument } from "#/people/shared/RemoveUserFromOrganization.generated";
import { AuthUserContext } from "#/session/AuthUserContext";

/** Whoever removes themselves goes on in the organization that the service names, or in none. */
export function useRemoveUserFromOrganizationMutation() {
  const { user } = use(AuthUserContext);
  const [mutate] = useZLMutation(RemoveUserFromOrganizationDocument, {
    update(_cache, { data }) {
      const answer = data?.removeUserFromOrganization;
      if (user && answer?.success && answer.removedUserId === user.id)
        void ensureOrganizationId(answer.newDefaultOrganizationId ?? null, { ensureReset: true });
    },
  });
  return mutate;
}
