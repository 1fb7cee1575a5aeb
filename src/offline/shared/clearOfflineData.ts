import { endSession } from "#/data/session";
import { clearPath } from "#/offline/files/fileOperations";
import { getBasePath } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";

/** At a sign-out: the next person must not find the last one's work. */
export async function clearOfflineData(): Promise<void> {
  endSession();
  await withPendingFiles(() => clearPath(getBasePath()));
}
