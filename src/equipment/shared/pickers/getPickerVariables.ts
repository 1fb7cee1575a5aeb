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

/**
 * Loads the top level, or all levels while something is searched. What is picked already is loaded with the top level, for
 * its name; among the results of a search it would pass for one.
 */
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
  const picked = query ? [] : (pickedIds ?? pickedValues?.map(({ id }) => id))?.filter((id) => id > 0);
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
