import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

interface Options {
  query: string;
  pickedIds?: readonly number[];
  pickedValues?: readonly { id: number }[];
  noChildren?: boolean;
  /** Lists the children of this one. */
  parentId?: number;
  prioritizeLocationId?: number;
}

/** Asks for the top level, or for all levels where something is searched. What was picked comes along in any case. */
export function getPickerVariables({
  query,
  pickedIds,
  pickedValues,
  noChildren = false,
  parentId,
  prioritizeLocationId,
}: Options) {
  const isTree = !parentId && !noChildren;
  // "All" and "None" are no entities.
  const picked = (pickedIds ?? pickedValues?.map(({ id }) => id))?.filter((id) => id > 0);
  return {
    filters: {
      searchQuery: query,
      ensureParents: isTree,
      noChildren: noChildren || (query === "" && !parentId),
      ...(parentId ? { parentIds: [parentId] } : { ensureLoaded: picked }),
      ...(prioritizeLocationId ? { prioritizeLocationId } : {}),
    },
    pagination: { limit: ZL_PAGINATION_LIMIT.BIG },
    shouldFetchChildrenCount: isTree,
  };
}
