import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

interface Picks {
  pickedIds?: readonly number[];
  pickedValues?: readonly { id: number }[];
}

/** Asks for the top level, or for all levels where something is searched. What is picked comes along in any case. */
export const getPickerVariables = (searchQuery: string, { pickedIds, pickedValues }: Picks) => ({
  filters: {
    searchQuery,
    noChildren: searchQuery === "",
    // Entries such as "None" are no entities.
    ensureLoaded: (pickedIds ?? pickedValues?.map(({ id }) => id))?.filter((id) => id > 0),
  },
  pagination: { limit: ZL_PAGINATION_LIMIT.BIG },
  shouldFetchChildrenCount: false,
});
