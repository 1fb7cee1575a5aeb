import { makeSafePromise } from "#/data/errors/makeSafe";
import { endSession, watchSession } from "#/data/session";
import { waitIfInterrupted, type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { restoreStopwatch, type Stopwatch } from "#/data/store/stopwatch";
import { persistor, restoreSlices, store, type StoredState } from "#/data/store/store";
import {
  clearPath,
  ensureFolder,
  listIds,
  readAndParseFile,
  writeFile,
} from "#/offline/files/fileOperations";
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
import { forgetLastingCopies } from "#/platform/files/localFiles";
import { offlineFolder } from "#/platform/files/offlineFolder";

// Each sign-out keeps its work in a folder <person>/<time>. The records and their files lie there in
// <organization>/<work order>, all else in these files.
const COMMENTS = "comments.json";
const STOPWATCHES = "stopwatches.json";
const DRAFTS = "drafts.json";

interface KeptComment {
  organizationId: number;
  parentId: string;
  message: PendingMessage;
}

type State = Partial<StoredState>;

interface KeptLists {
  comments: KeptComment[];
  stopwatches: Stopwatch[];
  /** Whole slices of the store. */
  drafts: State;
}

const getComments = ({ pendingMessagesV2 = {} }: State): KeptComment[] =>
  Object.entries(pendingMessagesV2).flatMap(([key, threads]) =>
    Object.entries(threads).flatMap(([parentId, messages]) =>
      messages.map((message) => ({
        organizationId: Number(key),
        parentId,
        message: waitIfInterrupted(message),
      })),
    ),
  );

const getStopwatches = ({ stopwatch = {} }: State): Stopwatch[] => Object.values(stopwatch);

const isEmpty = (value: object | null | undefined) => Object.keys(value ?? {}).length === 0;

const holdsDrafts = (slice: string) => slice.endsWith("Form") || slice === "messageInput";

const getDrafts = (state: State): State =>
  Object.fromEntries(
    Object.entries(state).filter(
      ([name, slice]) => holdsDrafts(name) && !Object.values(slice).every(isEmpty),
    ),
  );

/** The lists that a full device had no room for, by their folder. They last only while the app runs. */
const unwritten = new Map<string, KeptLists & { userId: number }>();

const getFiles = (comments: readonly KeptComment[]) =>
  comments.flatMap(({ message }) => message.clientAttachment?.localFile?.uri ?? []);

async function hasRecords(): Promise<boolean> {
  for (const organizationId of await listIds(getBasePath()))
    for (const id of await getPendingWorkOrderIds(organizationId))
      if ((await getPendingWorkOrder(organizationId, id)) !== null) return true;
  // The store also holds those that the device had no room for.
  return Object.values(store.getState().offlineData.pendingData).some((all) => Object.keys(all).length > 0);
}

async function keep(userId: number, state: State): Promise<void> {
  const folder = `${getKeptPath(userId)}/${Date.now()}`;
  const organizationIds = await listIds(getBasePath());
  // The cached work orders go at a sign-out anyway, and a full device needs the room now.
  for (const organizationId of organizationIds) await clearPath(getCachedPath(organizationId));

  const lists = {
    comments: getComments(state),
    stopwatches: getStopwatches(state),
    drafts: getDrafts(state),
  };
  const files = { [COMMENTS]: lists.comments, [STOPWATCHES]: lists.stopwatches, [DRAFTS]: lists.drafts };
  for (const [name, list] of Object.entries(files)) {
    if (isEmpty(list)) continue;
    await ensureFolder(folder);
    if (!(await writeFile(`${folder}/${name}`, list))) unwritten.set(folder, { userId, ...lists });
  }

  for (const organizationId of organizationIds) {
    if ((await getPendingWorkOrderIds(organizationId)).length === 0) continue;
    await offlineFolder.makeFolder(folder);
    await offlineFolder.moveFolder(getPendingPath(organizationId), `${folder}/${organizationId}`);
  }
}

/** Resolves to whether all are back. If a work order has new changes already, its old ones wait for a later start. */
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

/** Gives those that still have to wait, because their work order has a newer stopwatch. */
function restoreStopwatches(stopwatches: readonly Stopwatch[]): Stopwatch[] {
  return stopwatches.filter((kept) => {
    const present = store.getState().stopwatch[kept.workOrderTimeForm.workOrderId];
    if (!present) store.dispatch(restoreStopwatch(kept));
    return present && present.startTime !== kept.startTime;
  });
}

function restoreDrafts(drafts: State): void {
  const present: Record<string, object> = { ...store.getState() };
  const slices = Object.entries(drafts).map(([name, kept]) => [name, { ...present[name], ...kept }]);
  store.dispatch(restoreSlices(Object.fromEntries(slices)));
}

const readComments = async (folder: string) =>
  (await readAndParseFile<KeptComment[]>(`${folder}/${COMMENTS}`)) ?? [];

async function restore(folder: string, isSignedIn: () => boolean): Promise<void> {
  const comments = await readComments(folder);
  const stopwatches = (await readAndParseFile<Stopwatch[]>(`${folder}/${STOPWATCHES}`)) ?? [];
  const drafts = (await readAndParseFile<State>(`${folder}/${DRAFTS}`)) ?? {};
  if (!isSignedIn()) return;
  for (const comment of comments) store.dispatch(upsertPendingMessage(comment));
  restoreDrafts(drafts);
  const waiting = restoreStopwatches(stopwatches);
  await persistor.flush();
  await clearPath(`${folder}/${COMMENTS}`);
  await clearPath(`${folder}/${DRAFTS}`);
  await writeFile(`${folder}/${STOPWATCHES}`, waiting);
  if ((await restoreRecords(folder)) && waiting.length === 0) await clearPath(folder);
}

function restoreUnwritten(userId: number): void {
  for (const [folder, lists] of unwritten) {
    if (lists.userId !== userId) continue;
    for (const comment of lists.comments) store.dispatch(upsertPendingMessage(comment));
    restoreDrafts(lists.drafts);
    const stopwatches = restoreStopwatches(lists.stopwatches);
    unwritten.set(folder, { userId, comments: [], stopwatches, drafts: {} });
  }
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

  /**
   * Sets this work and the person's drafts aside, where a sign-out doesn't delete them and nobody else finds them. They
   * are taken from `stored`, or else from the store.
   */
  async keepFor(userId: number, stored?: State): Promise<void> {
    await persistor.restored;
    await withPendingFiles(() => {
      // Only now: changes that were still being written belong to this session.
      endSession();
      return keep(userId, stored ?? store.getState());
    });
  },

  /** Gives the signed-in person back what was kept. */
  async restoreFor(userId: number): Promise<void> {
    const isSignedIn = watchSession();
    await persistor.restored;
    await withPendingFiles(async () => {
      if (isSignedIn()) restoreUnwritten(userId);
      for (const folder of await listKept(userId)) await restore(folder, isSignedIn);
    });
  },

  /** The picked files of all people's kept messages. */
  async getKeptFiles(): Promise<string[]> {
    const folders = await Promise.all((await listIds(getKeptBasePath())).map(listKept));
    const comments = await Promise.all(folders.flat().map(readComments));
    return getFiles([...comments.flat(), ...[...unwritten.values()].flatMap((lists) => lists.comments)]);
  },

  /** Deletes the copies of picked files whose messages have been sent or removed. Never fails. */
  forgetSentFiles: makeSafePromise("Offline:forgetSentFiles", async () => {
    await persistor.restored;
    await withPendingFiles(async () => {
      const kept = await unsentWork.getKeptFiles();
      await forgetLastingCopies([...kept, ...getFiles(getComments(store.getState()))]);
    });
  }),
};
