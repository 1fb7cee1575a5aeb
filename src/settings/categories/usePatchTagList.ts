import type { ApolloCache } from "@apollo/client";
import { use } from "react";
import { updateCachedLists } from "#/data/graphql/cachedLists";
import type { PickedTag } from "#/data/pickedEntities";
import { AuthUserContext } from "#/session/AuthUserContext";

/** Keeps the cached list in step with a category that was created, deleted or restored. */
export function usePatchTagList() {
  const { organization } = use(AuthUserContext);
  return (cache: ApolloCache, tag?: (PickedTag & { archivedAt?: string | null }) | null) => {
    if (!organization || !tag) return;
    updateCachedLists(cache, tag, {
      owner: { __typename: "Organization", id: organization.id },
      field: "tags",
    });
  };
}
