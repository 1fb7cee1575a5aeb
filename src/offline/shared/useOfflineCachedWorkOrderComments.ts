import { useEffect, useState } from "react";
import { type CachedComments, getCachedWorkOrderComments } from "#/offline/files/cachedFiles";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

interface Options {
  organizationId: number;
  workOrderId: number;
  skip: boolean;
}

/** The comments of a work order as they lie on the device. */
export function useOfflineCachedWorkOrderComments({ organizationId, workOrderId, skip }: Options) {
  const wanted = skip ? undefined : `${organizationId}:${workOrderId}`;
  const [held, setHeld] = useState<{ of?: string; record?: CachedComments | null }>({});

  const refetch = useMemoizedCallback(async () => {
    const record = await getCachedWorkOrderComments(organizationId, workOrderId);
    setHeld({ of: wanted, record });
  });
  useEffect(() => {
    if (wanted) void refetch();
  }, [wanted, refetch]);

  const isHeld = held.of === wanted;
  return { data: isHeld ? held.record : undefined, loading: !skip && !isHeld, refetch };
}
