import { useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type ILocationListQueryVariables,
  LocationListQueryDocument,
} from "#/equipment/shared/LocationListQuery.generated";

/** Under these the cache holds the list that was shown last; absent before the first one. */
export let locationListLastVariables: ILocationListQueryVariables | undefined;

export function useLocationListQuery(variables: ILocationListQueryVariables) {
  useEffect(() => {
    locationListLastVariables = variables;
  }, [variables]);
  return useZLQuery(LocationListQueryDocument, { variables });
}
