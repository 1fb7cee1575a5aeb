import { useEffect } from "react";
import { lowPriority } from "#/data/graphql/lowPriority";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IWorkOrderFilterEntitiesQuery,
  WorkOrderFilterEntitiesQueryDocument,
} from "#/workorders/shared/filters/WorkOrderFilterEntitiesQuery.generated";

export type FilterEntities = NonNullable<NonNullable<IWorkOrderFilterEntitiesQuery["me"]>["organization"]>;

const HOUR = 3_600_000;

/** Shared by all screens that use this hook. */
let lastRefetchAt = 0;

/** The people, teams, categories and vendors to filter by. They are fetched again after an hour. */
export function useWorkOrderFilterEntities(): FilterEntities | undefined {
  const { data, loading, refetch } = useZLQuery(
    WorkOrderFilterEntitiesQueryDocument,
    { fetchPolicy: "cache-first", context: lowPriority },
    { canWait: true },
  );
  useEffect(() => {
    const now = Date.now();
    // The first query counts too.
    if (loading) lastRefetchAt = now;
    if (now - lastRefetchAt <= HOUR) return;
    lastRefetchAt = now;
    // After a failure the cached ones stay. Without any, the filters have no options until the next query.
    refetch().catch(() => {});
  }, [loading, refetch]);
  return data?.me?.organization ?? undefined;
}
