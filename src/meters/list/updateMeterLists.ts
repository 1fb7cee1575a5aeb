import type { ApolloCache } from "@apollo/client";
import { getOrganizationLists, updateCachedLists } from "#/data/graphql/cachedLists";
import type { IMeterQueryFilters } from "#/data/schema.generated";
import type { IMeterListMeterFragment } from "#/meters/list/MeterListMeter.generated";

/** Lets the cached lists follow a meter that was created, copied, deleted or restored. */
export const updateMeterLists = (cache: ApolloCache, meter?: IMeterListMeterFragment | null): void =>
  updateCachedLists<{ filters: IMeterQueryFilters }>(cache, meter, {
    ...getOrganizationLists("meters"),
    belongs: ({ filters }) =>
      !filters?.types || filters.types.some((type) => type === meter?.measurementType),
  });
