import type { ApolloCache } from "@apollo/client";
import { updateCachedLists } from "#/data/graphql/cachedLists";
import type { PickedTag } from "#/data/pickedEntities";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Keeps the cached list in step with a category that was created, deleted or restored. */
export function usePatchTagList() {
  const { organization } = useAuthUserRole();
  return (cache: ApolloCache, tag?: (PickedTag & { archivedAt?: string | null }) | null) => {
    if (!organization || !tag) return;
    updateCachedLists(cache, tag, {
      owner: { __typename: "Organization", id: organization.id },
      field: "tags",
    });
  };
}
