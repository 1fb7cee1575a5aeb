import { useEffect, useReducer, useState } from "react";
import { type CachedWorkOrderMetadata, getCachedWorkOrdersMetadata } from "#/offline/files/cachedFiles";
import { getAvailableStorage } from "#/offline/files/fileOperations";

/** The cached work orders and the free megabytes. Read at `reload`, then whenever an update begins or ends. */
export function useCacheContents(organizationId: number, isUpdating: boolean) {
  const [workOrders, setWorkOrders] = useState<CachedWorkOrderMetadata[]>([]);
  const [freeSpace, setFreeSpace] = useState(0);
  const [requests, reload] = useReducer((count) => count + 1, 0);

  useEffect(() => {
    if (requests === 0) return undefined;
    // An earlier reading of thousands may end after a later one that found the cache cleared.
    let isLatest = true;
    void Promise.all([getCachedWorkOrdersMetadata(organizationId), getAvailableStorage()]).then(
      ([cached, storage]) => {
        if (!isLatest) return;
        setWorkOrders(cached);
        if (storage) setFreeSpace(storage.freeSpace);
      },
    );
    return () => {
      isLatest = false;
    };
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- An update changes the files.
  }, [organizationId, isUpdating, requests]);

  return { workOrders, freeSpace, reload };
}
