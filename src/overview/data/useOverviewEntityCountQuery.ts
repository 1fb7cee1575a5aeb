import { useZLQuery } from "#/data/graphql/useZLQuery";
import { OverviewEntityCountQueryDocument } from "#/overview/data/OverviewEntityCountQuery.generated";

export const useOverviewEntityCountQuery = () => useZLQuery(OverviewEntityCountQueryDocument);
