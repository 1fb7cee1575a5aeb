import { useEffect } from "react";
import { getShownData } from "#/data/graphql/getShownData";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type ILocationListQueryVariables,
  LocationListQueryDocument,
} from "#/equipment/shared/LocationListQuery.generated";

/** Under these the cache holds the list that was shown last; absent before the first one. */
export let locationListLastVariables: ILocationListQueryVariables | undefined;

const useMore = makeMoreFactory(LocationListQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "locations",
);

export function useLocationListQuery(variables: ILocationListQueryVariables) {
  useEffect(() => {
    locationListLastVariables = variables;
  }, [variables]);
  const query = useMore(
    useZLQuery(LocationListQueryDocument, { variables, fetchPolicy: "cache-and-network" }),
  );
  const page = getShownData(query)?.me?.organization?.locations;
  return { ...query, locations: page ? (page.data ?? []) : undefined };
}
