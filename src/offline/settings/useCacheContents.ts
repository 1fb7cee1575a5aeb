import { useEffect, useReducer, useState } from "react";
import { type CachedWorkOrderMetadata, getCachedWorkOrdersMetadata } from "#/offline/files/cachedFiles";
import { getAvailableStorage } from "#/offline/files/fileOperations";

/** What the cache holds and the megabytes left beside it. Read at `reload`, and from then on around each update. */
export function useCacheContents(organizationId: number, isUpdating: boolean) {
  const [workOrders, setWorkOrders] = useState<CachedWorkOrderMetadata[]>([]);
  const [freeSpace, setFreeSpace] = useState(0);
  const [requests, reload] = useReducer((count) => count + 1, 0);

  useEffect(() => {
    if (requests === 0) return undefined;
    // Reading thousands takes longer than reading none after the cache was cleared.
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
