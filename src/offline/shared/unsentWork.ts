import { failIfInterrupted, type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { restoreStopwatch, type Stopwatch } from "#/data/store/stopwatch";
import { persistor, store, type StoredState } from "#/data/store/store";
import { clearPath, listIds, readAndParseFile, writeFile } from "#/offline/files/fileOperations";
import {
  getBasePath,
  getCachedPath,
  getKeptBasePath,
  getKeptPath,
  getPendingPath,
  getPendingWorkOrderPath,
} from "#/offline/files/paths";
import { getPendingWorkOrder, getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { endOfflineSession, watchSession } from "#/offline/shared/session";
import { offlineFolder } from "#/platform/files/offlineFolder";

// What is kept lies in a folder for each person and sign-out: <person>/<time>/<organization>/<work order> for the
// records with their files, and beside the organizations these two files.
const COMMENTS = "comments.json";
const STOPWATCHES = "stopwatches.json";

interface KeptComment {
  organizationId: number;
  parentId: string;
  message: PendingMessage;
}

type State = Partial<Pick<StoredState, "pendingMessagesV2" | "stopwatch">>;

const getComments = ({ pendingMessagesV2 = {} }: State): KeptComment[] =>
  Object.entries(pendingMessagesV2).flatMap(([key, threads]) =>
    Object.entries(threads).flatMap(([parentId, messages]) =>
      messages.map((message) => ({
        organizationId: Number(key),
        parentId,
        message: failIfInterrupted(message),
      })),
    ),
  );

const getStopwatches = ({ stopwatch = {} }: State): Stopwatch[] => Object.values(stopwatch);

async function hasRecords(): Promise<boolean> {
  for (const organizationId of await listIds(getBasePath()))
    for (const id of await getPendingWorkOrderIds(organizationId))
      if ((await getPendingWorkOrder(organizationId, id)) !== null) return true;
  // Those that the device had no room for.
  return Object.values(store.getState().offlineData.pendingData).some((all) => Object.keys(all).length > 0);
}

async function keep(folder: string, state: State): Promise<void> {
  for (const organizationId of await listIds(getBasePath())) {
    // It is about to go anyway, and a full device needs the room.
    await clearPath(getCachedPath(organizationId));
    if ((await getPendingWorkOrderIds(organizationId)).length === 0) continue;
    await offlineFolder.makeFolder(folder);
    await offlineFolder.moveFolder(getPendingPath(organizationId), `${folder}/${organizationId}`);
  }
  const lists = { [COMMENTS]: getComments(state), [STOPWATCHES]: getStopwatches(state) };
  for (const [name, list] of Object.entries(lists)) {
    if (list.length === 0) continue;
    await offlineFolder.makeFolder(folder);
    await writeFile(`${folder}/${name}`, list);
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

/** Gives those that have to wait, since their work order has a newer one. */
function restoreStopwatches(stopwatches: readonly Stopwatch[]): Stopwatch[] {
  return stopwatches.filter((kept) => {
    const present = store.getState().stopwatch[kept.workOrderTimeForm.workOrderId];
    if (!present) store.dispatch(restoreStopwatch(kept));
    return present && present.startTime !== kept.startTime;
  });
}

const readComments = async (folder: string) =>
  (await readAndParseFile<KeptComment[]>(`${folder}/${COMMENTS}`)) ?? [];

async function restore(folder: string, isSignedIn: () => boolean): Promise<void> {
  const comments = await readComments(folder);
  const stopwatches = (await readAndParseFile<Stopwatch[]>(`${folder}/${STOPWATCHES}`)) ?? [];
  if (!isSignedIn()) return;
  for (const comment of comments) store.dispatch(upsertPendingMessage(comment));
  const waiting = restoreStopwatches(stopwatches);
  await persistor.flush();
  await clearPath(`${folder}/${COMMENTS}`);
  await writeFile(`${folder}/${STOPWATCHES}`, waiting);
  if ((await restoreRecords(folder)) && waiting.length === 0) await clearPath(folder);
}

const listKept = async (userId: number) =>
  (await listIds(getKeptPath(userId))).map((time) => `${getKeptPath(userId)}/${time}`);

/** What the person has done, in any organization, and the service doesn't know yet: changes, messages, stopwatches. */
export const unsentWork = {
  async exists(): Promise<boolean> {
    await persistor.restored;
    const state = store.getState();
    return getComments(state).length > 0 || getStopwatches(state).length > 0 || withPendingFiles(hasRecords);
  },

  /** Puts it where a sign-out leaves it alone and nobody else finds it. `stored` stands in for the store. */
  async keepFor(userId: number, stored?: State): Promise<void> {
    await persistor.restored;
    await withPendingFiles(() => {
      // Not before: changes that wait in line for their file still belong to it.
      endOfflineSession();
      return keep(`${getKeptPath(userId)}/${Date.now()}`, stored ?? store.getState());
    });
  },

  /** Gives the signed-in person back what was kept. */
  async restoreFor(userId: number): Promise<void> {
    const isSignedIn = watchSession();
    await persistor.restored;
    await withPendingFiles(async () => {
      for (const folder of await listKept(userId)) await restore(folder, isSignedIn);
    });
  },

  /** The picked files that anybody's kept messages wait to send. They lie where the picker left them. */
  async getKeptFiles(): Promise<string[]> {
    const folders = await Promise.all((await listIds(getKeptBasePath())).map(listKept));
    const comments = await Promise.all(folders.flat().map(readComments));
    return comments.flat().flatMap(({ message }) => message.clientAttachment?.localFile?.uri ?? []);
  },
};
