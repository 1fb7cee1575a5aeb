import { syncAllOrganizations } from "#/offline/sync/syncPendingWorkOrders";
import { sendUnsavedAnswers } from "#/workorders/shared/sendUnsavedAnswers";

/** What was done without a connection, in offline mode or not. Comments wait in the outbox. Never fails. */
export async function sendOfflineWork(...options: Parameters<typeof syncAllOrganizations>): Promise<void> {
  await syncAllOrganizations(...options);
  await sendUnsavedAnswers();
}
