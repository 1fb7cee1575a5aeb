import { useEffect } from "react";
import { lowPriority } from "#/data/graphql/lowPriority";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IWorkOrderFilterEntitiesQuery,
  WorkOrderFilterEntitiesQueryDocument,
} from "#/workorders/list/filters/WorkOrderFilterEntitiesQuery.generated";

export type FilterEntities = NonNullable<NonNullable<IWorkOrderFilterEntitiesQuery["me"]>["organization"]>;

const HOUR = 3_600_000;

/** For the whole app: every screen with a list of work orders mounts this. */
let lastRefetchAt = 0;

/** The people, teams, categories and vendors to filter by, fetched anew once an hour at most. */
export function useWorkOrderFilterEntities(): FilterEntities | undefined {
  const { data, loading, refetch } = useZLQuery(
    WorkOrderFilterEntitiesQueryDocument,
    { fetchPolicy: "cache-first", context: lowPriority },
    { canWait: true },
  );
  useEffect(() => {
    const now = Date.now();
    // An answer that is on its way is as new as any.
    if (loading) lastRefetchAt = now;
    if (now - lastRefetchAt <= HOUR) return;
    lastRefetchAt = now;
    // What the cache holds serves on. Without it the lists stay empty until the next query.
    refetch().catch(() => {});
  }, [loading, refetch]);
  return data?.me?.organization ?? undefined;
}
