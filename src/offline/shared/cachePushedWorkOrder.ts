import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { watchSession } from "#/data/session";

/** Caches in the background what the subscription `from` has told of. Never fails. */
export async function cachePushedWorkOrder(
  from: string,
  organizationId: number,
  workOrder: { id: number },
): Promise<void> {
  const isSignedIn = watchSession();
  try {
    const { fetchAndCacheWorkOrder } = await import("#/offline/caching/fetchAndCacheWorkOrder");
    const refresh = { refreshComments: true, refreshDetails: true };
    if (isSignedIn()) await fetchAndCacheWorkOrder(organizationId, workOrder.id, refresh);
  } catch (error) {
    logErrorAndGetMessage(error, { from, toUpsert: workOrder });
  }
}
