import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { persistor, store } from "#/data/store/store";
import { clearPath, listIds, readAndParseFile, writeFile } from "#/offline/files/fileOperations";
import { getBasePath, getKeptPath, getPendingPath, getPendingWorkOrderPath } from "#/offline/files/paths";
import { getPendingWorkOrder, getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import {
  getCommentedWorkOrderIds,
  getCommentThreadId,
  getPendingComments,
} from "#/offline/pending/pendingComments";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { endOfflineSession, watchSession } from "#/offline/session";
import { offlineFolder } from "#/platform/files/offlineFolder";

// What is kept lies in a folder for each person and sign-out: <person>/<time>/<organization>/<work order> for the
// records with their files, and <person>/<time>/comments.json.

interface KeptComment {
  organizationId: number;
  parentId: string;
  message: PendingMessage;
}

const getComments = (): KeptComment[] =>
  Object.entries(store.getState().pendingMessagesV2).flatMap(([key, threads]) => {
    const organizationId = Number(key);
    return getCommentedWorkOrderIds(threads).flatMap((id) =>
      getPendingComments(organizationId, id).map((message) => ({
        organizationId,
        parentId: getCommentThreadId(id),
        message,
      })),
    );
  });

async function hasRecords(): Promise<boolean> {
  for (const organizationId of await listIds(getBasePath()))
    for (const id of await getPendingWorkOrderIds(organizationId))
      if ((await getPendingWorkOrder(organizationId, id)) !== null) return true;
  // Those that the device had no room for.
  return Object.values(store.getState().offlineData.pendingData).some((all) => Object.keys(all).length > 0);
}

async function keep(folder: string): Promise<void> {
  await offlineFolder.makeFolder(folder);
  await writeFile(`${folder}/comments.json`, getComments());
  for (const organizationId of await listIds(getBasePath())) {
    if ((await getPendingWorkOrderIds(organizationId)).length > 0)
      await offlineFolder.moveFolder(getPendingPath(organizationId), `${folder}/${organizationId}`);
  }
}

/** Whether all of it is back. A work order that has new changes already gets the old ones at a later start. */
async function restoreRecords(folder: string): Promise<boolean> {
  let isComplete = true;
  for (const organizationId of await listIds(folder)) {
    await offlineFolder.makeFolder(getPendingPath(organizationId));
    const taken = await getPendingWorkOrderIds(organizationId);
    for (const id of await listIds(`${folder}/${organizationId}`)) {
      const place = getPendingWorkOrderPath(organizationId, id);
      if (taken.includes(id)) isComplete = false;
      else await offlineFolder.moveFolder(`${folder}/${organizationId}/${id}`, place);
    }
  }
  return isComplete;
}

async function restore(folder: string, isSignedIn: () => boolean): Promise<void> {
  const comments = await readAndParseFile<KeptComment[]>(`${folder}/comments.json`);
  if (!isSignedIn()) return;
  for (const comment of comments ?? []) store.dispatch(upsertPendingMessage(comment));
  await persistor.flush();
  await clearPath(`${folder}/comments.json`);
  if (await restoreRecords(folder)) await clearPath(folder);
}

/** What the person has done offline, in any organization, and the service doesn't know yet. */
export const unsentWork = {
  exists: async (): Promise<boolean> => getComments().length > 0 || withPendingFiles(hasRecords),

  /** Puts it where a sign-out leaves it alone and nobody else finds it. */
  keepFor(userId: number): Promise<void> {
    return withPendingFiles(() => {
      // Not before: changes that wait in line for their file still belong to it.
      endOfflineSession();
      return keep(`${getKeptPath(userId)}/${Date.now()}`);
    });
  },

  /** Gives the signed-in person back what was kept. */
  restoreFor(userId: number): Promise<void> {
    const isSignedIn = watchSession();
    return withPendingFiles(async () => {
      for (const time of await listIds(getKeptPath(userId)))
        await restore(`${getKeptPath(userId)}/${time}`, isSignedIn);
    });
  },
};
