import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOverviewStatisticsQueryVariables,
  OverviewStatisticsQueryDocument,
} from "#/overview/data/OverviewStatisticsQuery.generated";

export const useOverviewStatisticsQuery = (
  variables: IOverviewStatisticsQueryVariables,
  options?: { skip?: boolean },
) =>
  useZLQuery(OverviewStatisticsQueryDocument, {
    notifyOnNetworkStatusChange: true,
    ...options,
    variables,
  });
