import type { PendingMessage } from "#/data/store/pendingMessages";
import type { Stopwatch } from "#/data/store/stopwatch";
import { persistor, replaceSlices, store } from "#/data/store/store";
import { clearPath, listIds, readAndParseFile } from "#/offline/files/fileOperations";
import { getBasePath, getPendingPath, getPendingWorkOrderPath, getPersonPath } from "#/offline/files/paths";
import { offlineFolder } from "#/platform/files/offlineFolder";

// Before build 1001 one folder held the offline work of whoever was signed in, and a sign-out moved it to another one.

const getSharedPath = () => `${offlineFolder.documentsPath}/zl_offline`;

/** Runs at the start, when the folder still belongs to the signed-in person. */
export async function takeOverSharedFolder(): Promise<void> {
  const isThere = (await offlineFolder.list(getSharedPath())).length > 0;
  if (!isThere) return;
  await offlineFolder.makeFolder(getPersonPath());
  await offlineFolder.moveFolder(getSharedPath(), getBasePath());
}

interface KeptComment {
  organizationId: number;
  parentId: string;
  message: PendingMessage;
}

/** Gives people who come back what was moved away at their last sign-out: a folder <person>/<time>. */
export async function takeOverKeptFolders(userId: number): Promise<void> {
  const kept = `${offlineFolder.documentsPath}/zl_offline_kept/${userId}`;
  for (const time of await listIds(kept)) {
    const folder = `${kept}/${time}`;
    const read = async <Content>(name: string) => readAndParseFile<Content>(`${folder}/${name}.json`);
    const pendingMessagesV2: Record<string, Record<string, PendingMessage[]>> = {};
    for (const { organizationId, parentId, message } of (await read<KeptComment[]>("comments")) ?? [])
      ((pendingMessagesV2[organizationId] ??= {})[parentId] ??= []).push(message);
    const stopwatches = (await read<Stopwatch[]>("stopwatches")) ?? [];
    const stopwatch = Object.fromEntries(stopwatches.map((one) => [one.workOrderTimeForm.workOrderId, one]));
    const slices = { ...(await read<object>("drafts")), pendingMessagesV2, stopwatch };
    const present: Record<string, object> = { ...store.getState() };
    const merged = Object.entries(slices).map(([name, entries]) => [name, { ...entries, ...present[name] }]);
    store.dispatch(replaceSlices(Object.fromEntries(merged)));
    await persistor.flush();

    for (const organizationId of await listIds(folder)) {
      await offlineFolder.makeFolder(getPendingPath(organizationId));
      for (const id of await listIds(`${folder}/${organizationId}`))
        await offlineFolder.moveFolder(
          `${folder}/${organizationId}/${id}`,
          getPendingWorkOrderPath(organizationId, id),
        );
    }
    await clearPath(folder);
  }
}
