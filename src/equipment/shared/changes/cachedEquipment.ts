import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import { gql } from "#/data/graphql/gql";
import {
  type PlacedEntity,
  updateOrganizationLists,
} from "#/equipment/shared/changes/updateOrganizationLists";

interface Entity extends PlacedEntity {
  archivedAt?: string | null;
}

/** The list in which its parent shows the entity. */
const getChildList = ({ __typename, parentId }: Entity) =>
  parentId ? { owner: { __typename, id: parentId }, field: "children" } : undefined;

/** The list in which its location shows an asset. */
const getAssetList = ({ location }: Entity) =>
  location ? { owner: { __typename: "Location", id: location.id }, field: "assets2" } : undefined;

type OwnedList = ReturnType<typeof getChildList | typeof getAssetList>;

/** Changes a count of the list's owner. */
function addToCount(cache: ApolloCache, list: OwnedList, field: string, difference: number) {
  if (!list) return;
  cache.modify({
    id: cache.identify(list.owner),
    fields: { [field]: (count) => Math.max(Number(count) + difference, 0) },
  });
}

/** Moves the entity between cached lists. Without `from` it is new to them, without `to` it leaves them. */
function move(cache: ApolloCache, entity: Entity, { from, to }: { from?: Entity; to?: Entity }) {
  updateOrganizationLists(cache, entity, { isListed: !!to });
  for (const getList of [getChildList, getAssetList]) {
    const left = from && getList(from);
    const entered = to && getList(to);
    if (left?.owner.id === entered?.owner.id) continue;
    if (left) removeFromCachedLists(cache, entity, left);
    if (entered) addToCachedLists(cache, entity, entered);
  }
  addToCount(cache, from && getAssetList(from), "assetsCount", -1);
  addToCount(cache, to && getAssetList(to), "assetsCount", 1);
}

const childrenCounts = {
  Asset: gql`
    fragment NewAssetChildrenCount on Asset {
      childrenCount
    }
  `,
  Location: gql`
    fragment NewLocationChildrenCount on Location {
      childrenCount
    }
  `,
};

export function listCreated(cache: ApolloCache, entity: Entity | null | undefined): void {
  if (!entity?.__typename) return;
  const { __typename, id } = entity;
  // The lists show how many children it has, which the mutation doesn't ask for.
  cache.writeFragment({
    id: cache.identify({ __typename, id }),
    fragment: childrenCounts[__typename],
    data: { __typename, childrenCount: 0 },
  });
  move(cache, entity, { to: entity });
}

/** After a delete or a restore. */
export function listArchived(cache: ApolloCache, entity: Entity | null | undefined): void {
  if (!entity) return;
  move(cache, entity, entity.archivedAt ? { from: entity } : { to: entity });
  // After a create or an edit, the answer itself brings the parent's new count.
  addToCount(cache, getChildList(entity), "childrenCount", entity.archivedAt ? -1 : 1);
}

export function listEdited(cache: ApolloCache, from: Entity, to: Entity | null | undefined): void {
  if (!to || to.archivedAt) return;
  if (from.parentId !== to.parentId || from.location?.id !== to.location?.id) move(cache, to, { from, to });
}
