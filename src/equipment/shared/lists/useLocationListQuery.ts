import { useShownData } from "#/data/graphql/late/useShownData";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type ILocationListQueryVariables,
  LocationListQueryDocument,
} from "#/equipment/shared/lists/LocationListQuery.generated";

const useMore = makeMoreFactory(LocationListQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "locations",
);

export function useLocationListQuery(variables: ILocationListQueryVariables) {
  const query = useMore(useZLQuery(LocationListQueryDocument, { variables }));
  return { ...query, locations: useShownData(query)?.me?.organization?.locations?.data };
}
