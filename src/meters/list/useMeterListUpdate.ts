import type { ApolloCache } from "@apollo/client";
import { use } from "react";
import { updateSearchedLists } from "#/data/graphql/updateSearchedLists";
import type { IMeterQueryFilters } from "#/data/schema.generated";
import type { IMeterListMeterFragment } from "#/meters/list/MeterListMeter.generated";
import { AuthUserContext } from "#/session/AuthUserContext";

/** Gives the function that lets the cached lists follow a meter that was created, copied, deleted or restored. */
export function useMeterListUpdate() {
  const organizationId = use(AuthUserContext).organization?.id;
  return (cache: ApolloCache, meter?: IMeterListMeterFragment | null): void =>
    updateSearchedLists<IMeterQueryFilters>(cache, meter, {
      organizationId,
      field: "meters",
      fits: ({ types }) => !types || types.some((type) => type === meter?.measurementType),
    });
}
