import { clearPath } from "#/offline/files/fileOperations";
import { getBasePath } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { endOfflineSession } from "#/offline/shared/session";

/** At a sign-out: the next person must not find the last one's work. */
export async function clearOfflineData(): Promise<void> {
  endOfflineSession();
  await withPendingFiles(() => clearPath(getBasePath()));
}
