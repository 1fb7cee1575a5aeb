import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOverviewToDoListQueryVariables,
  OverviewToDoListQueryDocument,
} from "#/overview/data/OverviewToDoListQuery.generated";

export const useOverviewToDoListQuery = (
  variables: IOverviewToDoListQueryVariables,
  options?: { skip?: boolean },
) =>
  useZLQuery(OverviewToDoListQueryDocument, {
    notifyOnNetworkStatusChange: true,
    ...options,
    variables,
  });
