import { useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderFilterEntitiesQueryDocument } from "#/workorders/list/filters/WorkOrderFilterEntitiesQuery.generated";

const HOUR = 3_600_000;

/** For the whole app: every screen with a list of work orders mounts this. */
let lastRefetchAt = 0;

/** The people, teams, categories and vendors to filter by, fetched anew once an hour at most. */
export function useWorkOrderFilterEntities() {
  const { data, refetch } = useZLQuery(WorkOrderFilterEntitiesQueryDocument, { fetchPolicy: "cache-first" });
  useEffect(() => {
    const now = Date.now();
    if (now - lastRefetchAt <= HOUR) return;
    lastRefetchAt = now;
    // The lists that are held serve on: a failure is told where the screen itself fails.
    refetch().catch(() => {});
  }, [refetch]);
  return data?.me?.organization ?? undefined;
}
