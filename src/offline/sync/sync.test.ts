/*
 * Plays offline work against a test service: a test records changes on the device, has the service
 * or the connection fail at a chosen point, runs the sync, and compares what the service, the
 * pending record, the device's copy and the comments hold in the end. A new work order is created
 * before each test, and its ids go into variables that the helpers read when they are called. A
 * fault has to be set before the request that it is meant for. Most tests then sync a second time,
 * since what counts is that work arrives once, however the first attempt ended. `ask` speaks as a
 * colleague, while the device's own client and the service's "member" act as the person.
 */
import { gql } from "@apollo/client";
import { beforeEach, expect, test, vi } from "vitest";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { Errand } from "#/data/graphql/Errand";
import {
  IChecklistOperation,
  IFormRowAttachmentOperation,
  IFormRowType,
  IReportingPeriodUnit,
  IWorkOrderStatus,
  IWorkOrderTimeType,
} from "#/data/schema.generated";
import { getAuthUser, setAuthUser } from "#/data/storage/sessionValues";
import { updateCachedWorkOrder } from "#/data/store/offlineData";
import type { SyncState } from "#/data/store/offlineSyncing";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { fetchAndCacheWorkOrder } from "#/offline/caching/fetchAndCacheWorkOrder";
import { ask, getSent, organizationId, service, setUpDevice, userId } from "#/offline/deviceForTests";
import { getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { getPendingWorkOrder, getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { changeRowFiles } from "#/offline/pending/changeRowFiles";
import { mergeChange, type PendingChange } from "#/offline/pending/mergeChange";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { getPendingComments } from "#/offline/pending/pendingComments";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { resumeOfflineWork } from "#/offline/resumeOfflineWork";
import { getLatestCopy } from "#/offline/shared/getLatestCopy";
import { personalWork } from "#/offline/shared/personalWork";
import { recordChange } from "#/offline/shared/recordChange";
import { renewCopy } from "#/offline/shared/renewCopy";
import { unsentWork } from "#/offline/shared/unsentWork";
import { dropPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";
import { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";
import { showAlert } from "#/platform/controls/showAlert";
import { offlineFolder } from "#/platform/files/offlineFolder";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { keyValueStore } from "#/platform/storage/keyValueStore";
import { startUpload } from "#/ui/attachments/uploading/uploads";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { downloadWorkOrderList } from "#/workorders/list/export/downloadWorkOrderList";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/data/details/FillWorkOrderFormValue.generated";
import { readRow } from "#/workorders/shared/data/details/readRow";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";
import type { Fault } from "../../../service/Faults";

// Vitest lifts these calls above the imports, so everything imported here gets the replaced
// modules. Without a factory, `showAlert` becomes a mock that shows nothing and notes its calls,
// which the tests count.
vi.mock("#/platform/controls/showAlert");
// The import has to be inside the factory: the call runs before the file's own imports are set.
vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));
// Moving or copying a file writes its uri as the text of the new one, so no real files are needed.
// `offlineFolder` is only read when one of these is called, by which time its import is set.
vi.mock("#/platform/files/localFiles", () => ({
  moveLocalFile: async (uri: string, path: string) => offlineFolder.writeText(path, uri),
  copyLocalFile: async (uri: string, path: string) => offlineFolder.writeText(path, uri),
  async leavePickedFiles() {},
}));
// The content of a file is its own uri here. One with "lost" in its uri counts as having no
// content.
vi.mock("#/platform/files/fileContent", () => ({
  getFileContent: async (uri: string) => uri,
  hasFileContent: async (uri: string) => !uri.includes("lost"),
}));
setUpDevice();

const { Add, Remove } = IFormRowAttachmentOperation;
/**
 * Month 0 is January, and the parts are local time, so the comments are expected to say
 * "01/01/2026, 9:00 AM" in whatever zone the tests run.
 */
const filledAt = new Date(2026, 0, 1, 9).toISOString();
/** On a round, all work orders have one title. */
const NAME = expect.stringMatching(/^#\d+ – Pump$/);
/**
 * These are set anew for each test. A `test.each` table is built before that, when they are still
 * undefined, so a table has to wrap whatever needs them in a function.
 */
let id: number;
let formId: number;
let rowId: number;
let checklistId: number;

beforeEach(async () => {
  // Calls would otherwise add up over the tests, and the checks for exactly one alert would count
  // those of earlier ones.
  vi.mocked(showAlert).mockClear();
  const choices = [{ label: "Oil" }, { label: "Belt" }, { label: "Guard" }];
  // The order matters: the text field is `rows[0]` and the checklist `rows[1]` wherever a test
  // reads the form.
  const rows = [
    { type: "TEXT", label: "State" },
    { type: "CHECKLIST", label: "Checked", choices },
  ];
  const input = {
    workOrder: { title: "Pump", assigneeIds: [userId] },
    workOrderForm: { title: "Check", rows },
  };
  const { createWorkOrder } = await ask(
    `mutation($input: CreateWorkOrderInput!) {
      createWorkOrder(input: $input) { workOrder { id form { id rows { id } } } }
    }`,
    { input },
  );
  id = createWorkOrder.workOrder.id;
  formId = createWorkOrder.workOrder.form.id;
  [rowId, checklistId] = createWorkOrder.workOrder.form.rows.map((row: { id: number }) => row.id);
});

/**
 * Merges a change straight into the pending record, so several calls in a row build up one record.
 * It doesn't go through `recordChange`, as `change` further down does, so nothing is compared with
 * the device's copy.
 */
const record = (change: PendingChange) =>
  mergeAndSavePendingWorkOrder(organizationId, id, (old) => mergeChange(old, change));
/**
 * The duration is in seconds: 600 is shown as "10m 0s". Each call adds an entry of its own.
 */
const logTime = (duration: number) => record({ timeEntry: { duration, type: IWorkOrderTimeType.Work } });
/**
 * The text serves as the local id, too, so each comment of a test needs a different one. `rest`
 * comes last and can replace the status, for a comment that has failed already.
 */
const comment = (content: string, rest: Partial<PendingMessage> = {}) =>
  store.dispatch(
    upsertPendingMessage({
      organizationId,
      parentId: `WORK_ORDER${id}`,
      message: { localId: content, content, createdAt: "", status: "PRISTINE", ...rest },
    }),
  );
/**
 * The tests give added files negative ids, which a removal can name before the service has given
 * any. The url is a local one, so `getUpload` doesn't take the file for one that was picked
 * online. The type stays PDF whatever the name says.
 */
const addFile = (attachmentId: number, fileName: string) => ({
  operation: Add,
  attachmentId,
  attachment: { fileName, originalUrl: `file:///${fileName}`, mimeType: "application/pdf" },
});
/**
 * Syncs all pending work of the organization, not only the work order of the test.
 */
const sync = () => syncPendingWorkOrders(organizationId);
/**
 * Undefined where no failure is noted, which the tests take for success. Otherwise, `step` tells
 * an attempt that can be repeated ("ERRORED") from a refusal ("HAS_CONFLICT").
 */
const getSyncState = () => store.getState().offlineSyncing.syncData[organizationId]?.[id];
const getCommentStatuses = () => getPendingComments(organizationId, id).map(({ status }) => status);
const getUploads = () => store.getState().offlineSyncing.attachmentData[organizationId]?.[id];
const getMeta = () => store.getState().offlineSyncing.syncingMeta[organizationId];

/**
 * Asks the service itself, so neither the device's copy nor the client's cache can make a change
 * look as if it had arrived.
 */
async function getAtService() {
  const { workOrder } = await ask(
    `query($id: Int!) { workOrder(id: $id) {
      status
      timeInfo { totalTime }
      form { rows { value valueAttachments { fileName } } }
    } }`,
    { id },
  );
  // Only the text field is read. Tests about the checklist ask for its value themselves, as it is
  // a list in JSON.
  const [{ value, valueAttachments }] = workOrder.form.rows;
  // A work order without any time has null there, which counts as 0. The names are sorted so that
  // a test doesn't depend on the order in which the files arrived.
  return {
    status: workOrder.status,
    time: workOrder.timeInfo.totalTime ?? 0,
    value,
    files: valueAttachments.map(({ fileName }: { fileName: string }) => fileName).toSorted(),
  };
}

/**
 * A colleague changes the status unless another email is given. With `service.people.member` it
 * counts as the person's own change, made online or on another device.
 */
const changeAtService = (status: IWorkOrderStatus, email = service.people.admin) => {
  const query = `mutation { changeWorkOrderStatus(input: { workOrderId: ${id}, status: ${status} }) { success } }`;
  return service.control.act({ email }, { query });
};

/**
 * Without an index, the field goes to the end of the form; 0 puts it at the top. A header that is
 * added before a field gives that field its prefix, as in "Drive 2: Noise".
 */
const addRow = (type: string, label: string, index?: number) =>
  ask(
    `mutation($input: UpsertWorkOrderFormRowInput!) {
      upsertWorkOrderFormRow(formId: ${formId}, input: $input) { success }
    }`,
    { input: { index, row: { type, label } } },
  );

/**
 * A removal needs the id that the service has given the file, so one is sent first, in a full
 * sync. Tests that count requests or uploads have to allow for that run.
 */
async function getRemovalOfSentFile() {
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations: [addFile(-2, "old.pdf")] } } });
  await sync();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { form { rows { valueAttachments { id } } } } }`);
  return { operation: Remove, attachmentId: workOrder.form.rows[0].valueAttachments[0].id };
}

/** Starts a run whose request the service holds back until `finish`. */
async function startSlowSync() {
  service.control.fail("SyncWorkOrderFields", { how: "hang" });
  const running = sync();
  // Returns only when the request has reached the service, so whatever the test does next happens
  // while it is under way. This expects exactly one such request, so the test must not have sent
  // any before.
  await vi.waitFor(() => expect(getSent("SyncWorkOrderFields")).toHaveLength(1));
  return async function finish() {
    // The release has to come first: the run waits for the answer that is held back, and awaiting
    // it before would never end.
    service.control.release();
    await running;
  };
}

test("everything arrives once, also when an upload fails first and two runs overlap", async () => {
  // The last file is added and removed in the same record. `getUnsentFiles` leaves out whatever
  // has a removal with the same id, so of -2, -3 and -4 only the first two are uploaded.
  const valueAttachmentsOperations = [
    addFile(-2, "a.pdf"),
    addFile(-3, "b.pdf"),
    addFile(-4, "mistake.pdf"),
    { operation: Remove, attachmentId: -4 },
  ];
  await record({
    status: IWorkOrderStatus.OnHold,
    procedureData: { [rowId]: { value: "Worn", valueAttachmentsOperations } },
  });
  await logTime(600);

  // This request attaches a file to its field. As one file fails, the fields aren't sent at all:
  // the files go first, and the rest waits for them.
  service.control.fail("FillWorkOrderFormValue", { how: "error" });
  await sync();
  expect(getSyncState()).toEqual({ step: "ERRORED", error: "Error: Failed to upload all attachments." });
  expect(getSent("SyncWorkOrderFields")).toEqual([]);

  // Two runs at the same time must share one attempt. If each sent the record, the time would be
  // 1200 instead of 600.
  await Promise.all([sync(), sync()]);
  expect(await getAtService()).toEqual({
    status: "ON_HOLD",
    time: 600,
    value: "Worn",
    files: ["a.pdf", "b.pdf"],
  });
  // The two files, and the one that failed again.
  expect(service.control.received.uploads).toHaveLength(3);
  expect(getSent("SyncWorkOrderFields")).toHaveLength(1);
  expect(getSyncState()).toBeUndefined();
  // Three runs were asked for, but the work order counts as one success.
  expect(getMeta()).toEqual({ isSyncing: false, successCount: 1 });
  expect(await getPendingWorkOrderIds(organizationId)).toEqual([]);
  expect(await unsentWork.exists()).toBe(false);
});

// The changes are functions because the ids aren't known yet when the table is built. The last
// column is what the removal of the old file leaves in the comments: finished work still has the
// field, so the removal that it doesn't take is told there, while a field that is gone leaves
// nothing to tell.
test.each([
  [
    "completes the work order",
    () => `changeWorkOrderStatus(input: { workOrderId: ${id}, status: DONE })`,
    [{ content: "Drive 2: State\n✗ old.pdf" }],
  ],
  ["removes the field", () => `archiveWorkOrderFormRow(formId: ${formId}, rowId: ${rowId})`, []],
])(
  "a file reaches the comments, and all else arrives, where a colleague %s",
  async (_, getChange, removed) => {
    const removal = await getRemovalOfSentFile();
    const valueAttachmentsOperations = [removal, addFile(-2, "a.pdf")];
    await record({ procedureData: { [rowId]: { valueAttachmentsOperations } } });
    await logTime(600);
    // The header goes above the field, and the copy is fetched afterwards, so that the device
    // knows the field as "Drive 2: State". The comments have to keep that name.
    await addRow("HEADER", "Drive 2", 0);
    await fetchAndCacheWorkOrder(organizationId, id);
    // Its renewal breaks halfway.
    service.control.fail("WorkOrderDetails", { how: "error" });
    await renewCopy({ organizationId, workOrderId: id });
    // The device hears nothing of this change before the sync, as its copy is older.
    const answer = await ask(`mutation { change: ${getChange()} { success } }`);
    expect(answer).toEqual({ change: { success: true } });
    await sync();
    expect(getSyncState()).toBeUndefined();
    expect(getSent("SyncWorkOrderFields")).toHaveLength(2);
    // `toMatchObject` compares the length of lists as well, so this also proves that there are no
    // further comments.
    expect(getPendingComments(organizationId, id)).toMatchObject([
      ...removed,
      {
        status: "PRISTINE",
        content: "Drive 2: State",
        clientAttachment: { attachment: { fileName: "a.pdf" } },
      },
    ]);
    expect(showAlert).toHaveBeenCalledExactlyOnceWith(NAME, expect.stringContaining("added to the comments"));
  },
);

async function getAnswerDate(): Promise<string> {
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { form { rows { filledAt } } } }`);
  return workOrder.form.rows[0].filledAt;
}

test("a file that has arrived isn't held up where its moment is refused", async () => {
  await recordChange(organizationId, id, (old) => changeRowFiles(old, { id: rowId }, [addFile(-2, "a.png")]));
  // The file travels in a request of its own, before this one, which only adds the moment at which
  // it was given. If that is refused, there is nothing left that the person could do about it, so
  // the work order counts as synced.
  service.control.fail("SyncWorkOrderFields", { how: "refuse" });
  await sync();
  expect(getSyncState()).toBeUndefined();
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
  expect(await getAtService()).toMatchObject({ files: ["a.png"] });
});

// `ask` answers as a colleague. The second way goes through the device's own client, and so counts
// as the person's answer.
test.each([
  ["a colleague's", ask],
  [
    "the person's own later",
    async (text: string) => (await getGraphQLClient()).mutate({ mutation: gql(text) }),
  ],
])(
  "a signature keeps the moment at which it was given offline, but not over %s answer",
  async (_, answer) => {
    const sign = () =>
      recordChange(organizationId, id, (old) => changeRowFiles(old, { id: rowId }, [addFile(-2, "a.png")]));
    // The service's clock is put an hour ahead. A date before that can only be the moment of the
    // signature, and a date from then on only one that the service has set itself. Both are ISO
    // texts, which sort in the order of time.
    const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
    await sign();
    service.control.setClock(inAnHour);
    await sync();
    expect((await getAnswerDate()) < inAnHour).toBe(true);
    // The second signature arrives, but the request with its moment fails. Before the next
    // attempt, somebody answers the field. If the moment were sent then, it would date that newer
    // answer back to before it was given.
    await sign();
    service.control.fail("SyncWorkOrderFields", { how: "error" });
    await sync();
    await answer(
      `mutation Answer { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Leaks" }) { success } }`,
    );
    await sync();
    expect((await getAnswerDate()) >= inAnHour).toBe(true);
  },
);

test("files that were picked online reach the comments, with its name, where a colleague has removed their field", async () => {
  // Puts the work order into the client's cache while the field is still there. The delayed files
  // below bring no label of their own, yet the comments have to name the field as "State" after it
  // was removed.
  await (await getGraphQLClient()).query({ query: WorkOrderDetailsDocument, variables: { id } });
  const delayedValues = getDelayedValues(id);
  const uploaded = {
    fileId: "1",
    fileName: "a.pdf",
    mimeType: "application/pdf",
    originalUrl: `${service.url}/a.pdf`,
    resizableUrl: "",
  };
  const localFile = { uri: "file:///b.pdf", name: "b.pdf", type: "application/pdf" };
  // One file was uploaded before its field went, and has an address at the service. The other was
  // stopped, and exists only on the device. Both have to find their way into the comments.
  delayedValues.files.set(rowId, [
    { localId: "a", localFile: null, status: "UPLOADED", attachment: uploaded },
    { localId: "b", localFile, status: "CANCELLED", attachment: null },
  ]);
  delayedValues.update(rowId, { state: "ERRORED" });
  await removeField(rowId);
  await resumeOfflineWork();
  const comments = getPendingComments(organizationId, id).map(({ content, clientAttachment }) => [
    content,
    clientAttachment?.attachment?.fileName,
  ]);
  // The order of the two comments is left open. Sorting compares each pair as one text, so the
  // file name decides where the moments are the same.
  expect(comments.toSorted()).toEqual([
    [expect.stringMatching(/^State \(/), "a.pdf"],
    [expect.stringMatching(/^State \(/), "b.pdf"],
  ]);
  expect(delayedValues.unsavedRows.size).toBe(0);
  expect(await getPendingWorkOrderIds(organizationId)).toEqual([]);
});

/**
 * A test further up uses this as well. That works because tests run only when the whole file has
 * been evaluated.
 */
const removeField = (row: number) =>
  ask(`mutation { archiveWorkOrderFormRow(formId: ${formId}, rowId: ${row}) { success } }`);

test("a refused file whose field a colleague has removed fails among the comments, and holds nothing up", async () => {
  const row = { label: "State", valueAttachmentsOperations: [addFile(-2, "a.pdf")] };
  await record({ status: IWorkOrderStatus.Done, procedureData: { [rowId]: row } });
  await removeField(rowId);
  // Status 413 means that the file is too large, which another attempt wouldn't change. The sync
  // takes it for a refusal, unlike the status 500 in a later test, after which the upload is
  // simply tried again.
  service.control.fail("upload", { how: "status", status: 413 });
  await sync();
  expect(getSyncState()).toMatchObject({ step: "HAS_CONFLICT" });
  // The comment keeps the local file, marked as stopped, so the refused photo isn't lost along
  // with its field.
  expect(getPendingComments(organizationId, id)).toMatchObject([
    {
      status: "ERRORED",
      content: "State",
      clientAttachment: { localFile: { name: "a.pdf" }, status: "CANCELLED" },
    },
  ]);
  // The next run must not make a second comment of the same file, and the status has to be through
  // by then.
  await sync();
  expect(getPendingComments(organizationId, id)).toHaveLength(1);
  expect(await getAtService()).toMatchObject({ status: "DONE" });
});

test("what was answered in a field that a colleague has removed reaches the comments, from offline and online", async () => {
  const answer = {
    cachedType: IFormRowType.Text,
    label: "State",
    filledAt,
    value: "Worn",
    notes: "Dry",
  };
  await record({ procedureData: { [rowId]: answer } });
  await removeField(rowId);
  // The store can't be written now, so `persistor.flush()` fails in `sendAsComment`. That takes
  // the comment out again and throws before `moveAnswerToComments` clears the row. The answer
  // therefore stays in the record, and the next sync moves it. If the row were cleared first, a
  // full device would lose it.
  const setItem = vi.spyOn(keyValueStore, "setItem").mockRejectedValue(new Error("No space left."));
  await sync();
  expect(getPendingComments(organizationId, id)).toEqual([]);
  expect(await getPendingWorkOrder(organizationId, id)).toMatchObject({ procedureData: { [rowId]: answer } });
  setItem.mockRestore();
  await sync();
  // The same for an answer that has failed online. `change` is what the request held, and `unsent`
  // what goes into the record. The comment is made from the latter, as only that has the notes and
  // the moment.
  const unsent = { ...check("Oil"), notes: "Mind the guard", label: "Checked", filledAt };
  getDelayedValues(id).update(checklistId, { state: "ERRORED", change: { value: '["Oil"]' }, unsent });
  await removeField(checklistId);
  await resumeOfflineWork();
  // The first line is made by `nameAnswer`, from label and moment. The value, or one line for each
  // tick, and the notes follow.
  expect(getPendingComments(organizationId, id)).toMatchObject([
    { status: "PRISTINE", content: "State (01/01/2026, 9:00 AM)\nWorn\nDry" },
    { status: "PRISTINE", content: "Checked (01/01/2026, 9:00 AM)\n✓ Oil\nMind the guard" },
  ]);
  expect(getDelayedValues(id).unsavedRows.size).toBe(0);
  expect(await getPendingWorkOrderIds(organizationId)).toEqual([]);
});

// The field is a text field at the service, while `cachedType` says what it was when it was
// answered. Where the two don't fit, the answer must not be sent as a value. The last column is
// how a person would read it: a tick as its sign, a moment as a day.
test.each([
  ["a number", IFormRowType.Number, "12.5", "12.5"],
  ["a choice", IFormRowType.Radio, "Worn", "Worn"],
  ["a tick", IFormRowType.Check, "checked", "✓"],
  ["a day", IFormRowType.Date, new Date(2026, 2, 1).toISOString(), "03/01/2026"],
])("%s reaches the comments where its field is for texts by now", async (_, cachedType, value, content) => {
  const answer = { cachedType, label: "State", filledAt, value };
  await record({ procedureData: { [rowId]: answer } });
  await sync();
  // The same online, where it failed.
  getDelayedValues(id).update(rowId, {
    state: "ERRORED",
    change: { value },
    unsent: { ...answer, filledAt: new Date(2026, 0, 1, 9, 0, 30).toISOString() },
  });
  await resumeOfflineWork();
  // Two comments with the same text are expected. The second answer was given 30 seconds after the
  // first, which the text doesn't show, as it stops at the minute. `sendAsComment` gets the row
  // and the full moment as local id, though, so the second doesn't replace the first.
  const comment = { content: `State (01/01/2026, 9:00 AM)\n${content}` };
  expect(getPendingComments(organizationId, id)).toMatchObject([comment, comment]);
});

test("work that was finished offline stays done, and its person learns once of what was changed and added meanwhile", async () => {
  const edit = (workOrder: object) =>
    ask("mutation($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: { workOrderId: id, workOrder },
    });
  const { createLocation } = await ask(
    'mutation { createLocation(input: { location: { name: "North" } }) { location { id } } }',
  );
  const locationId = createLocation.location.id;
  // 320 characters that stay the same before and after the edit. The alert must only bring the
  // line that was added, not the whole description.
  const description = "Mind the cables.".repeat(20);
  await edit({ locationId, description });
  // This copy is what the person has seen. Whatever is changed after it is news to them, so the
  // edits have to follow it.
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: IWorkOrderStatus.Done });
  await edit({ description: `${description}\nOnly the left one` });
  // It is the same place.
  await ask(`mutation {
    editLocation(input: { locationId: ${locationId}, location: { name: "North Wing" } }) { success }
  }`);
  await addRow("HEADER", "Drive 2");
  await addRow("TEXT", "Noise");
  // The work arrives here, but the device doesn't learn of it, and has to run again. The alert may
  // come in either run, but only in one of them.
  await syncWithoutAnswer();
  await sync();
  expect(await getAtService()).toMatchObject({ status: "DONE" });
  // The title keeps the place's old name, and the list doesn't mention its new one: renaming a
  // place doesn't move the work order.
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(
    expect.stringMatching(/^#\d+ – Pump \(North\)$/),
    "Changed while you were offline:\nDescription: Only the left one\nSome steps have not been completed\nDrive 2: Noise",
  );

  // They know of these.
  await changeAtService(IWorkOrderStatus.Open);
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: IWorkOrderStatus.Done });
  await sync();
  expect(await getAtService()).toMatchObject({ status: "DONE" });
  // The calls aren't cleared in between, so one call in all means that the second half has added
  // none.
  expect(showAlert).toHaveBeenCalledOnce();
});

test("they learn of each change once, though a photo fails at first, or the copy is renewed while it is sent", async () => {
  const describe = (text: string) =>
    ask(`mutation {
      editWorkOrder(input: { workOrderId: ${id}, workOrder: { description: "${text}" } }) { success }
    }`);
  await fetchAndCacheWorkOrder(organizationId, id);
  const valueAttachmentsOperations = [addFile(-2, "a.jpg")];
  await record({
    status: IWorkOrderStatus.Done,
    procedureData: { [rowId]: { valueAttachmentsOperations } },
  });
  await describe("The left one");
  // The last argument is the number of uploads that fail: one for each of the two runs below. The
  // person is told in the first, and must not be told again in the second.
  service.control.fail("upload", { how: "status", status: 500 }, 2);
  for (let attempt = 0; attempt < 2; attempt++) await sync();
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(NAME, expect.stringContaining("The left one"));

  await describe("The right one");
  // Holds back the question for the service's state. It is the third one, after those of the two
  // failed runs, hence the length of 3 below.
  service.control.fail("WorkOrderSyncStateQuery", { how: "hang" });
  const running = sync();
  await vi.waitFor(() => expect(getSent("WorkOrderSyncStateQuery")).toHaveLength(3));
  // The copy is renewed while the sync waits, and already has the new description. If the sync
  // compared the service's state with this copy alone, it would find no difference, and the person
  // would never hear of the change.
  await fetchAndCacheWorkOrder(organizationId, id);
  service.control.release();
  service.control.fail("WorkOrderDetails", { how: "hang" });
  // The work doesn't wait for its next copy.
  await vi.waitFor(async () =>
    expect(await getAtService()).toMatchObject({ status: "DONE", files: ["a.jpg"] }),
  );
  expect(showAlert).toHaveBeenLastCalledWith(NAME, expect.stringContaining("The right one"));
  // The renewal has to be on its way before it is let go, as the run ends only after it.
  await vi.waitFor(() => expect(getSent("WorkOrderDetails").length).toBeGreaterThan(3));
  service.control.release();
  await running;
});

test("a file that has arrived before the rest failed is shown once, also on a newer copy", async () => {
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations: [addFile(-2, "a.pdf")] } } });
  await logTime(600);
  service.control.fail("SyncWorkOrderFields", { how: "error" });
  await sync();
  // The new copy has the file, and the record has it too: it stays there while the time waits. The
  // merged view has to recognize the two as one.
  await fetchAndCacheWorkOrder(organizationId, id);
  const copy = await getCachedWorkOrderDetails(organizationId, id);
  const pending = await getPendingWorkOrder(organizationId, id);
  const shown = copy && pending && mergeWorkOrderForDisplay(copy, pending);
  expect(shown?.form?.rows[0]?.valueAttachments).toMatchObject([{ fileName: "a.pdf" }]);
});

test("the device's copy shows what has arrived, even if the person is offline again by then", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: IWorkOrderStatus.OnHold });
  await logTime(600);
  const finish = await startSlowSync();
  store.dispatch(changeOfflineModeState(true));
  await finish();
  // The copy is kept twice, as a file and in the store. Both are checked, since either could be
  // left behind.
  const done = { status: "ON_HOLD", timeInfo: { totalTime: 600 } };
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject(done);
  expect(store.getState().offlineData.cachedData[organizationId]?.[id]).toMatchObject(done);
});

test("what was done in an organization that the person has left since arrives, and its copy shows it", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: IWorkOrderStatus.OnHold });
  await logTime(600);
  // This one has failed online.
  getDelayedValues(id).set(rowId, { change: { value: "Worn" }, unsent: { value: "Worn" }, state: "ERRORED" });
  // The person has another organization open from here on. The run must still find the work of the
  // first one, and write into its copy.
  setCurrentOrganizationId(organizationId + 1);
  await resumeOfflineWork();
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
  // The empty object stands for the checklist: it matches any row, but the list must have two.
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject({
    status: "ON_HOLD",
    timeInfo: { totalTime: 600 },
    form: { rows: [{ value: "Worn" }, {}] },
  });
});

test("what is refused in an organization that the person has left since is told once, with its name", async () => {
  // The alert names the organization only because it isn't the one that is open, so it needs a
  // name to show.
  const authUser = await getAuthUser();
  if (!authUser?.organization) throw new Error("Nobody is signed in.");
  await setAuthUser({ ...authUser, organizations: [{ ...authUser.organization, name: "Clinic" }] });
  await fetchAndCacheWorkOrder(organizationId, id);
  // 6000 characters, while the service takes 4096. It refuses this answer each time, so the second
  // run meets the same refusal and has to keep quiet about it.
  await record({ procedureData: { [rowId]: { value: "Wet".repeat(2000) } } });
  setCurrentOrganizationId(organizationId + 1);
  for (let attempt = 0; attempt < 2; attempt++) await resumeOfflineWork();
  expect(getSyncState()?.step).toBe("HAS_CONFLICT");
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(
    expect.stringMatching(/^Clinic, #\d+ – Pump$/),
    expect.stringContaining("Could not synchronize!"),
  );
});

test("the device's copy shows what has arrived, even if the connection goes before it is renewed", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  const valueAttachmentsOperations = [addFile(-2, "a.pdf")];
  await record({
    status: IWorkOrderStatus.OnHold,
    procedureData: { [rowId]: { value: "Worn", valueAttachmentsOperations } },
  });
  await logTime(600);
  // The changes have arrived when this breaks, and the record is empty. The copy can only show
  // them if the sync writes them into it itself, without an answer from the service.
  service.control.fail("WorkOrderDetails", { how: "cut" });
  await sync();
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
  const done = {
    status: "ON_HOLD",
    timeInfo: { totalTime: 600 },
    form: { rows: [{ value: "Worn", valueAttachments: [{ fileName: "a.pdf" }] }, {}] },
  };
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject(done);
  expect(store.getState().offlineData.cachedData[organizationId]?.[id]).toMatchObject(done);
});

test("the same where the answer was lost, and the copy renewed before the next attempt", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await logTime(600);
  await syncWithoutAnswer();
  // This copy already has the 600 seconds, as they had arrived. When the next run finds that out,
  // it must not add them again, or the copy would show 1200.
  await fetchAndCacheWorkOrder(organizationId, id);
  service.control.fail("WorkOrderDetails", { how: "cut" });
  await sync();
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject({ timeInfo: { totalTime: 600 } });
});

test("the same if one of the files was refused, which is shown once", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  const valueAttachmentsOperations = [addFile(-2, "a.pdf")];
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations }, [checklistId]: check("Oil") } });
  await logTime(600);
  // The file is refused for good and stays in the record, while the time and the tick arrive and
  // have to go into the copy. The merged view needs both sources, and shows the file once.
  service.control.fail("upload", { how: "status", status: 413 });
  service.control.fail("WorkOrderDetails", { how: "cut" });
  await sync();
  const copy = await getCachedWorkOrderDetails(organizationId, id);
  const pending = await getPendingWorkOrder(organizationId, id);
  expect(copy && pending && mergeWorkOrderForDisplay(copy, pending)).toMatchObject({
    timeInfo: { totalTime: 600 },
    form: { rows: [{ valueAttachments: [{ fileName: "a.pdf" }] }, { value: '["Oil"]' }] },
  });
});

test("the device's copy shows an answer that was given before its file arrived", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await (await getGraphQLClient()).query({ query: WorkOrderDetailsDocument, variables: { id } });
  const valueAttachmentsOperations = [addFile(-2, "a.pdf")];
  // The answer is a minute older than the file that is attached in the same run. Although the file
  // is the newer change to the field, the answer must not be taken for outdated.
  const filledAt = new Date(Date.now() - 60_000).toISOString();
  await record({ procedureData: { [rowId]: { value: "Worn", filledAt, valueAttachmentsOperations } } });
  await sync();
  const answered = { value: "Worn", valueAttachments: [{ fileName: "a.pdf" }] };
  expect((await getLatestCopy(organizationId, id))?.form?.rows[0]).toMatchObject(answered);
  // So do the screens, before the service tells them.
  expect(readRow(await getGraphQLClient(), rowId)).toMatchObject(answered);
});

test("a colleague's answer that was given earlier but arrives later stands in the copy", async () => {
  await ask(`mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Dusty" }) { success } }`);
  const client = await getGraphQLClient();
  const variables = { id };
  await client.query({ query: WorkOrderDetailsDocument, variables });
  await fetchAndCacheWorkOrder(organizationId, id);
  // Sends as a colleague, with a moment that lies before "Dusty" was given. The service still
  // takes the answer, so going by the moments alone, the device would keep the wrong one.
  const sendFromOffline = (value: string) =>
    ask(
      `mutation($id: Int!, $data: WorkOrderSyncData!) {
        syncWorkOrderFields(workOrderId: $id, workOrderData: $data) { success }
      }`,
      { id, data: { formRows: [{ rowId, input: { value }, offlineFilledAt: "2026-01-01T09:00:00Z" }] } },
    );
  // Reads through `getLatestCopy`, because the answers reach the device in two ways: "Leaks" comes
  // with a renewed copy, "Tight" only through the client's own query.
  const getAnswer = async () => (await getLatestCopy(organizationId, id))?.form?.rows[0]?.value;

  await sendFromOffline("Leaks");
  await fetchAndCacheWorkOrder(organizationId, id);
  expect(await getAnswer()).toBe("Leaks");
  await sendFromOffline("Tight");
  await client.query({ query: WorkOrderDetailsDocument, variables, fetchPolicy: "network-only" });
  expect(await getAnswer()).toBe("Tight");
});

test("an answer that has arrived outlasts what the service had told before, also if the connection goes again", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  const client = await getGraphQLClient();
  const question = { query: WorkOrderDetailsDocument, variables: { id } };
  await client.query(question);
  // The real function is kept before it is replaced: the replacement calls it, and would call
  // itself otherwise. The same goes for the tests below.
  const { fetch } = globalThis;
  let isSynced = false;
  // Only the first request is slowed down, and all others go through. The service answers it at
  // once, from before the sync, but the answer reaches the device after it. It is outdated by
  // then, and must not hide "Worn".
  const requests = vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (url, request) => {
    const answer = await fetch(url, request);
    await vi.waitUntil(() => isSynced);
    return answer;
  });
  const refreshed = client.query({ ...question, fetchPolicy: "network-only" });
  await vi.waitFor(() => expect(requests).toHaveBeenCalled());
  await record({ procedureData: { [rowId]: { value: "Worn" } } });
  service.control.fail("WorkOrderDetails", { how: "cut" });
  await sync();
  isSynced = true;
  await refreshed;
  expect(readRow(client, rowId)?.value).toBe("Worn");
  expect((await getLatestCopy(organizationId, id))?.form?.rows[0]?.value).toBe("Worn");
});

test("what a colleague has answered since isn't hidden by what has arrived, if a slow request brings it", async () => {
  const client = await getGraphQLClient();
  const question = { query: WorkOrderDetailsDocument, variables: { id } };
  await client.query(question);
  const { fetch } = globalThis;
  let isAnswered = false;
  // Here the request itself is held back, not its answer. It began before the sync, but the
  // service reads the work order only after "Mended" was given. The time at which a request began
  // therefore doesn't tell how old its answer is.
  const requests = vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (url, request) => {
    await vi.waitUntil(() => isAnswered);
    return fetch(url, request);
  });
  const refreshed = client.query({ ...question, fetchPolicy: "network-only" });
  await vi.waitFor(() => expect(requests).toHaveBeenCalled());
  await record({ procedureData: { [rowId]: { value: "Worn" } } });
  await sync();
  await ask(`mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Mended" }) { success } }`);
  isAnswered = true;
  await refreshed;
  expect(readRow(client, rowId)?.value).toBe("Mended");
});

test("a copy that is renewed lacks no answer that was saved meanwhile", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  const client = await getGraphQLClient();
  await client.query({ query: WorkOrderDetailsDocument, variables: { id } });
  let value = "Worn";
  const { fetch } = globalThis;
  // Saves an answer after the service has read the work order, but before the device gets it, so
  // the new copy arrives without that answer. The mutation passes through here as well, but its
  // body doesn't hold the text that is looked for, so it doesn't start another.
  vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    const answer = await fetch(url, request);
    // The service has read the work order before this.
    if (String(request?.body).includes("query WorkOrderDetails"))
      await client.mutate({
        mutation: FillWorkOrderFormValueDocument,
        variables: { rowId, input: { value } },
      });
    return answer;
  });
  await fetchAndCacheWorkOrder(organizationId, id);
  const getAnswered = () => ({ form: { rows: [{ value }, {}] } });
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject(getAnswered());
  // The mock reads this variable at each call, so the second round saves another answer, this time
  // during `renewCopy`.
  value = "Broken";
  await renewCopy({ organizationId, workOrderId: id });
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject(getAnswered());
  expect(store.getState().offlineData.cachedData[organizationId]?.[id]).toMatchObject(getAnswered());
});

// The texts to look for: the first is in the body of a request, the second in its url. This is why
// both are put together below.
test.each([
  ["offline work", "SyncWorkOrderFields"],
  ["uploads", "s3/sign"],
])("a report of all work orders waits for %s", async (_name, slow) => {
  const order: string[] = [];
  const { fetch } = globalThis;
  vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    const sent = `${String(url)} ${String(request?.body)}`;
    // The report is noted when it is sent, and the slow work only 300 ms after its answer. A
    // report that didn't wait would come first in the list.
    if (sent.includes("DownloadReporting")) order.push("report");
    const answer = await fetch(url, request);
    if (!sent.includes(slow)) return answer;
    await timeoutPromise(300);
    order.push(slow);
    return answer;
  });
  // Neither this nor the sync is awaited, so both are still under way when the report is asked
  // for.
  void startUpload("photo", { uri: "a.jpg", name: "a.jpg" }, () => {});
  await record({ procedureData: { [rowId]: { value: "Worn" } } });
  void sync();
  const period = { from: "2026-12-01", to: "2026-12-02", unit: IReportingPeriodUnit.Daily };
  await downloadWorkOrderList({ organizationIds: [organizationId], params: { period } });
  expect(order).toEqual([slow, "report"]);
});

test("what is done while a request is on its way is sent with the next", async () => {
  await record({ status: IWorkOrderStatus.InProgress, procedureData: { [rowId]: { value: "Worn" } } });
  await logTime(600);
  const finish = await startSlowSync();
  await record({ status: IWorkOrderStatus.OnHold });
  await logTime(30);
  await finish();
  // The request held the first entry, so `withoutSent` cuts one from the front of the two and
  // leaves the 30 seconds. "Worn" has arrived and is gone. The status was changed after it was
  // sent, so the new one stays.
  expect(await getPendingWorkOrder(organizationId, id)).toEqual({
    status: "ON_HOLD",
    timeEntries: [{ duration: 30, type: "WORK" }],
  });
  await sync();
  expect(await getAtService()).toMatchObject({ status: "ON_HOLD", time: 630 });
});

// Only a refusal is a conflict, and it passes on the service's own words. An error or a broken
// connection may pass, so these count as failed attempts.
test.each<[Fault, SyncState]>([
  [
    { how: "refuse", message: "It is closed." },
    { step: "HAS_CONFLICT", error: "Failed to sync: It is closed." },
  ],
  [{ how: "error" }, { step: "ERRORED", error: "Error: Failed to sync, unexpected error." }],
  [{ how: "cut" }, { step: "ERRORED", error: "Error: Failed to sync due to network issues." }],
])("keeps the changes after %o", async (fault, state) => {
  await record({ status: IWorkOrderStatus.OnHold });
  service.control.fail("SyncWorkOrderFields", fault);
  await sync();
  expect(getSyncState()).toEqual(state);
  // The fault was for one request, so this run gets through, with what the first has kept.
  await sync();
  expect(await getAtService()).toMatchObject({ status: "ON_HOLD" });
});

/** A run whose request arrives, or doesn't, and whose answer is lost in any case. */
async function syncWithoutAnswer({
  arrives = true,
  isCut = (body: string) => body.includes("SyncWorkOrderFields"),
} = {}) {
  // Kept before the replacement below, which needs the real function.
  const send = fetch;
  const line = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    // Concerns every request that fits, for the whole run, unlike `service.control.fail`, which is
    // for a number of them. What doesn't fit passes unchanged.
    if (!isCut(String(request?.body))) return send(url, request);
    // Awaited, so the service is done with the request before the device sees the connection
    // break.
    if (arrives) await send(url, request);
    // `fetch` reports a broken connection with a TypeError, so the device can't tell whether the
    // request has arrived.
    throw new TypeError("Failed to fetch");
  });
  await sync();
  line.mockRestore();
  // Makes sure that something was cut. If no request fitted, the run would succeed, and the test
  // would prove nothing.
  expect(getSyncState()?.step).toBe("ERRORED");
}

test.each([
  { arrives: true, colleagues: IWorkOrderStatus.InProgress, standing: IWorkOrderStatus.InProgress },
  { arrives: false, colleagues: IWorkOrderStatus.InProgress, standing: IWorkOrderStatus.Done },
  { arrives: false, colleagues: IWorkOrderStatus.Done, standing: IWorkOrderStatus.Done },
])(
  "a colleague's status stands only over one that had arrived before it: $arrives, $colleagues",
  async ({ arrives, colleagues, standing }) => {
    await record({ status: IWorkOrderStatus.Done });
    await syncWithoutAnswer({ arrives });
    await changeAtService(colleagues);
    // In the last case, the colleague finishes the work and opens it again. "Done" has been there,
    // then, but it wasn't the person's, so theirs still has to be sent.
    if (colleagues === IWorkOrderStatus.Done) await changeAtService(IWorkOrderStatus.Open);
    await sync();
    expect(await getAtService()).toMatchObject({ status: standing });
    expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
  },
);

test("what the person has done online since an attempt that broke off stands, whatever the way", async () => {
  await record({ status: IWorkOrderStatus.Done });
  await syncWithoutAnswer({ arrives: false });
  const query = `mutation { cancelWorkOrder(workOrderId: ${id}) { success } }`;
  // The person cancels the work order themselves, by another mutation than the one for the status.
  // `hasChangedStatus` looks for a status message of theirs that is newer than the attempt,
  // however it came about, and the "Done" from before gives way to it.
  await service.control.act({ email: service.people.member }, { query });
  await sync();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { statusVariant } }`);
  expect(workOrder).toEqual({ statusVariant: "CANCELED" });
});

test("however often the connection comes back during an attempt, only one more follows", async () => {
  // Four characters more than the service takes, so the record is refused and stays. Each run
  // would find it again, which makes needless runs countable.
  await record({ procedureData: { [rowId]: { value: "x".repeat(4100) } } });
  const finish = await startSlowSync();
  // Four more runs are asked for during the first. They share a single one after it, so the state
  // is asked for twice, not five times.
  const others = [1, 2, 3, 4].map(sync);
  await finish();
  await Promise.all(others);
  expect(getSent("WorkOrderSyncStateQuery")).toHaveLength(2);
  expect(getSyncState()).toMatchObject({ step: "HAS_CONFLICT" });
});

test("time whose answer was lost isn't logged twice", async () => {
  await logTime(600);
  await syncWithoutAnswer();
  // Just as long as the first entry, which has arrived unnoticed. 600 in the end would mean that
  // the two were taken for one, and 1800 that the first was logged again.
  await logTime(600);
  await sync();
  expect(await getAtService()).toMatchObject({ time: 1200 });
});

test("a stopwatch's time that the office has corrected after a lost answer stands", async () => {
  const startTime = "2026-01-05T08:00:00.000Z";
  await record({ timeEntry: { duration: 36_000, type: IWorkOrderTimeType.Work, startTime } });
  await syncWithoutAnswer();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { timeInfo { trackedTimes { data { id } } } } }`);
  // From ten hours to one and a half. The entry has to be recognized although its duration differs
  // now, or the ten hours would be logged beside the corrected ones.
  const input = `workOrderTimeId: ${workOrder.timeInfo.trackedTimes.data[0].id}, workOrderTime: { duration: 5400 }`;
  await ask(`mutation { editWorkOrderTime(input: { ${input} }) { success } }`);
  await sync();
  expect(await getAtService()).toMatchObject({ time: 5400 });
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();
});

const check = (...items: string[]) => ({
  checklistOperations: items.map((value) => ({ op: IChecklistOperation.Add, value })),
});

// The columns are whether the ticks had arrived, the colleague's input, what stands at the
// service, and what waits on the device. In the first two cases, only "Belt" is ticked there after
// the colleague's change. "Oil" was unticked in one and never arrived in the other, so it waits in
// both. In the third, the service has neither tick, and both are added to the colleague's "Guard".
test.each([
  ["unticks one that had arrived", true, 'value: "Oil", checklistOperation: REMOVE', ["Belt"], ["Oil"]],
  ["ticks one that hadn't", false, 'value: "Belt", checklistOperation: ADD', ["Belt"], ["Oil"]],
  ["ticks another item", false, 'value: "Guard", checklistOperation: ADD', ["Guard", "Oil", "Belt"], []],
  ["adds notes to ticks that had arrived", true, 'notes: "Look at the guard"', ["Oil", "Belt"], []],
  ["changes another field", false, "", ["Oil", "Belt"], []],
])(
  "of two ticks whose answer was lost, those that don't stand wait for the person where a colleague then %s",
  async (_, arrives, input, standing, waiting) => {
    await record({ procedureData: { [checklistId]: check("Oil", "Belt") } });
    await syncWithoutAnswer({ arrives });
    // Without any input, the colleague answers the text field instead, and the checklist is left
    // as it was.
    const colleaguesRow = input ? checklistId : rowId;
    await ask(
      `mutation { fillWorkOrderFormRow(rowId: ${colleaguesRow}, input: { ${input || 'value: "Fine"'} }) { success } }`,
    );
    // However often that is tried.
    for (let time = 0; time < 2; time++) {
      await sync();
      const { workOrder } = await ask(`{ workOrder(id: ${id}) { form { rows { value } } } }`);
      expect(JSON.parse(workOrder.form.rows[1].value)).toEqual(standing);
      const left = (await getPendingWorkOrder(organizationId, id))?.procedureData?.[checklistId];
      expect(left?.checklistOperations?.map(({ value }) => value) ?? []).toEqual(waiting);
      // The refusal on the row and the conflict of the work order go together: both while a tick
      // waits, neither once all is settled.
      expect([!!left?.refusal, getSyncState()?.step === "HAS_CONFLICT"]).toEqual(
        waiting.length > 0 ? [true, true] : [false, false],
      );
    }
  },
);

test("a tick whose answer was lost doesn't come back where a colleague has taken it out", async () => {
  const change = (item: string, operation: string) =>
    ask(
      `mutation { fillWorkOrderFormRow(rowId: ${checklistId}, input: { value: "${item}", checklistOperation: ${operation} }) { success } }`,
    );
  // With "Guard" ticked from before, the list isn't empty when "Oil" has been taken out. Nothing
  // of the person's is left in it that would show that their request had arrived, and still the
  // tick must not come back.
  await change("Guard", "ADD");
  await record({ procedureData: { [checklistId]: check("Oil") } });
  await syncWithoutAnswer({ arrives: true });
  await change("Oil", "REMOVE");
  await sync();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { form { rows { value } } } }`);
  expect(JSON.parse(workOrder.form.rows[1].value)).toEqual(["Guard"]);
  expect(getSyncState()?.step).toBe("HAS_CONFLICT");
});

test.each([true, false])(
  "refused time is told in comments, so that somebody else can log it, and all else arrives once, also if the connection then breaks (%s)",
  async (arrives) => {
    const timeEntry = { duration: 600, type: IWorkOrderTimeType.Other };
    // 7 characters, 600 times, less the last space: 4199, above the limit of 4096. Of the three
    // entries, only the one with this description is refused.
    const tooLong = "Drive. ".repeat(600).trim();
    await record({ timeEntry });
    await record({ timeEntry: { ...timeEntry, description: tooLong } });
    await record({ status: IWorkOrderStatus.Done, timeEntry });
    // The last entry is sent when the others are settled.
    const isCut = () => getPendingComments(organizationId, id).length > 0;
    // The comment exists once the refused entry has been moved there. From then on, each request
    // of the run is cut, so what remains is sent without an answer, or not at all, depending on
    // `arrives`.
    await syncWithoutAnswer({ arrives, isCut });
    await sync();
    const comments = getPendingComments(organizationId, id).map(({ content = "" }) => content);
    // `sendAsComment` splits the text at the end of a word and leaves the space at the start of
    // the next piece. Joined without anything in between, the pieces give the whole text again.
    expect(comments.join("")).toBe(
      `This time couldn’t be logged, and was added to the comments: This must have at most 4096 characters.\nOther Time: 10m 0s\n${tooLong}`,
    );
    // The service takes no longer ones.
    expect(comments.map(({ length }) => length <= 4096)).toEqual([true, true]);
    // The two entries that are fine: 2 × 600. More would mean that one was sent again after its
    // answer was lost.
    expect(await getAtService()).toMatchObject({ status: "DONE", time: 1200 });
    expect(await getPendingWorkOrderIds(organizationId)).toEqual([]);
  },
);

test("an answer that was lost beside its field's photo is sent again: only the photo has changed the field", async () => {
  const valueAttachmentsOperations = [addFile(-2, "a.pdf")];
  await record({ procedureData: { [rowId]: { value: "Worn", valueAttachmentsOperations } } });
  // The photo goes in an earlier request and has arrived, so the field has changed at the service
  // since the answer was noted. That change is the person's own, and mustn't pass for a
  // colleague's.
  await syncWithoutAnswer({ arrives: false });
  await sync();
  expect(await getAtService()).toMatchObject({ value: "Worn", files: ["a.pdf"] });
});

test("the same if the photo comes later, and the answer to it is lost, too", async () => {
  await record({ procedureData: { [rowId]: { value: "Worn" } } });
  await syncWithoutAnswer({ arrives: false });
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations: [addFile(-2, "a.pdf")] } } });
  // Now it is the request which attaches the file that arrives without an answer. The next run has
  // to find the file at the service by itself, or it would be attached twice.
  await syncWithoutAnswer({ isCut: (body) => body.includes("FillWorkOrderFormValue") });
  await sync();
  expect(await getAtService()).toMatchObject({ value: "Worn", files: ["a.pdf"] });
});

const archive = (isDeleted: boolean) =>
  ask(`mutation { archiveWorkOrder(workOrderId: ${id}, archive: ${isDeleted}) { success } }`);

test("changes to a work order that a colleague has deleted wait for its return", async () => {
  await logTime(600);
  // It was refused.
  comment("It is worn.", { status: "ERRORED" });
  // The person has stopped its upload.
  const localFile = { uri: "file:///a.pdf", name: "a.pdf", type: "application/pdf" };
  const clientAttachment = { localId: "1", localFile, status: "CANCELLED", attachment: null } as const;
  comment("Wrong file", { status: "ERRORED", clientAttachment });
  await archive(true);
  await sync();
  // `fetchServiceState` gives null for an archived work order, so nothing is sent, and the time
  // and both comments stay as they were.
  expect(getSyncState()?.error).toBe("Failed to sync: The work order could not be found.");
  expect(getCommentStatuses()).toEqual(["ERRORED", "ERRORED"]);
  await archive(false);
  await sync();
  expect(await getAtService()).toMatchObject({ time: 600 });
  // The outbox sends the first one.
  expect(getCommentStatuses()).toEqual(["PRISTINE", "ERRORED"]);
});

/** Shows the device's copy, as the screens do offline. */
async function goOffline() {
  store.dispatch(changeOfflineModeState(true));
  const workOrder = await getCachedWorkOrderDetails(organizationId, id);
  store.dispatch(updateCachedWorkOrder({ organizationId, workOrderId: id, workOrder: workOrder ?? null }));
}
/**
 * Records a change as the screens do. `recordChange` can compare it with the device's copy, which
 * is why the tests that take something back use this and not `record`.
 */
const change = (given: PendingChange) => recordChange(organizationId, id, () => given);

test("what was taken back offline isn't sent: a colleague's answers and status stay", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await goOffline();
  // The second answer brings the field back to what the copy has, as do the removed tick and the
  // status "Open" below. If these were sent, they would replace what colleagues have entered
  // meanwhile.
  for (const value of ["Dusty", ""]) await change({ procedureData: { [rowId]: { value } } });
  for (const op of [IChecklistOperation.Add, IChecklistOperation.Remove])
    await change({ procedureData: { [checklistId]: { checklistOperations: [{ op, value: "Oil" }] } } });
  for (const status of [IWorkOrderStatus.OnHold, IWorkOrderStatus.Open]) await change({ status });
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();

  // A field that was taken back can still be answered again.
  await change({ procedureData: { [rowId]: { value: "Dusty" } } });
  expect(await getPendingWorkOrder(organizationId, id)).toMatchObject({ procedureData: { [rowId]: {} } });
});

test("a status that may have arrived is taken back there, too, also after another one", async () => {
  const { InProgress, OnHold, Open } = IWorkOrderStatus;
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: OnHold });
  await syncWithoutAnswer();
  await goOffline();
  // "Open" is what the copy shows, so it looks like a status taken back before it was sent. But
  // "On Hold" may have reached the service, and has here, so "Open" has to be sent after all.
  for (const status of [InProgress, Open]) await change({ status });
  store.dispatch(changeOfflineModeState(false));
  await sync();
  expect(await getAtService()).toMatchObject({ status: "OPEN" });
});

test("work that was reopened offline is done again, also where a colleague has reopened it", async () => {
  await changeAtService(IWorkOrderStatus.Done);
  await fetchAndCacheWorkOrder(organizationId, id);
  // The device doesn't learn of this: its copy still says "Done". When the person ends at "Done"
  // again, that equals the copy, but not the service, so it mustn't be dropped as unchanged.
  await changeAtService(IWorkOrderStatus.Open);
  await goOffline();
  for (const status of [IWorkOrderStatus.InProgress, IWorkOrderStatus.Done]) await change({ status });
  store.dispatch(changeOfflineModeState(false));
  await sync();
  expect(await getAtService()).toMatchObject({ status: "DONE" });
});

test("work that is finished by now takes no offline answer over a colleague's, but over the person's own", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await ask(
    `mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Leaks", notes: "Badly" }) { success } }`,
  );
  // Sent while the work is open, so that the person is the last who has answered the checklist.
  // The colleague is the last for the text field.
  await record({ procedureData: { [checklistId]: check("Oil") } });
  await sync();
  await changeAtService(IWorkOrderStatus.Done);
  // The label is given because the comment needs it: "Fine" can't go over the colleague's "Leaks".
  // "Belt" is added to the person's own "Oil".
  const procedureData = { [rowId]: { label: "State", value: "Fine" }, [checklistId]: check("Belt") };
  await record({ status: IWorkOrderStatus.Done, procedureData });
  await sync();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { form { rows { value } } } }`);
  expect(workOrder.form.rows).toEqual([{ value: "Leaks" }, { value: '["Oil","Belt"]' }]);
  expect(getPendingComments(organizationId, id)).toMatchObject([{ content: "State\nFine" }]);
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(NAME, expect.stringContaining("added to the comments"));
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();

  // Whoever takes a colleague's answer back is heard, too.
  await record({ procedureData: { [rowId]: { label: "State", filledAt, value: null, notes: "" } } });
  await sync();
  // The value was taken back, which gives the sign alone. The empty notes give the sign with what
  // they would have removed, here the colleague's "Badly".
  expect(getPendingComments(organizationId, id).at(-1)).toMatchObject({
    content: expect.stringMatching(/\n✗\n✗ Badly$/),
  });
});

test("what was finished meanwhile stays so, with a colleague's answers, unless the person saw it finished and reopened it", async () => {
  const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;
  await record({ status: InProgress, procedureData: { [rowId]: { label: "State", value: "Fine" } } });
  await logTime(600);
  // Nothing has arrived, so the colleague answers and finishes work that looks untouched to them.
  await syncWithoutAnswer({ arrives: false });
  await ask(`mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Leaks" }) { success } }`);
  await changeAtService(Done);
  await sync();
  expect(await getAtService()).toMatchObject({ status: Done, value: "Leaks", time: 600 });
  // Among them, "In Progress" would pass for newer than "Done".
  expect(getPendingComments(organizationId, id)).toMatchObject([{ content: "State\nFine" }]);
  expect(await getPendingWorkOrder(organizationId, id)).toBeNull();

  // The second one comes with a stopwatch.
  await record({ status: Open, isReopened: true });
  // Without the flag, but the record keeps it from the change before, so the work is reopened.
  await record({ status: InProgress });
  await sync();
  expect(await getAtService()).toMatchObject({ status: InProgress });

  // On another device.
  await changeAtService(Done, service.people.member);
  // No flag this time: the person didn't see on this device that the work was finished. Their "On
  // Hold" gives way, although it was they who finished it elsewhere.
  await record({ status: OnHold });
  await sync();
  expect(await getAtService()).toMatchObject({ status: Done });

  // By mistake, and taken back before it was sent.
  await record({ status: Done });
  // What is reopened here is only the "Done" that was waiting on the device. It says nothing about
  // the one at the service, which therefore stands.
  await record({ status: OnHold, isReopened: true });
  await sync();
  expect(await getAtService()).toMatchObject({ status: Done });
});

test("a file for finished work that was reopened offline reaches its field, though the connection goes in between", async () => {
  await changeAtService(IWorkOrderStatus.Done);
  await fetchAndCacheWorkOrder(organizationId, id);
  const valueAttachmentsOperations = [addFile(-2, "a.pdf")];
  const procedureData = { [rowId]: { value: "Worn", valueAttachmentsOperations } };
  await record({ status: IWorkOrderStatus.InProgress, isReopened: true, procedureData });
  // Finished work takes no files, so the status has to go ahead of them. It has arrived when the
  // upload breaks, and the copy has to show the reopened work although the run failed.
  service.control.fail("upload", { how: "cut" });
  await sync();
  const reopened = { status: "IN_PROGRESS", canFillProcedure: true };
  expect(await getLatestCopy(organizationId, id)).toMatchObject(reopened);
  await sync();
  expect(await getAtService()).toMatchObject({ status: "IN_PROGRESS", value: "Worn", files: ["a.pdf"] });
});

test("a status that the service has already isn't sent again: a colleague may be changing it", async () => {
  await changeAtService(IWorkOrderStatus.InProgress);
  await record({ status: IWorkOrderStatus.InProgress });
  await logTime(600);
  // The colleague's next change comes while the request is held back. If it held the "In Progress"
  // that the service had already, its release would undo "On Hold".
  const finish = await startSlowSync();
  await changeAtService(IWorkOrderStatus.OnHold);
  await finish();
  expect(await getAtService()).toMatchObject({ status: "ON_HOLD", time: 600 });
});

test("work that was done offline counts as done, though a colleague has canceled it meanwhile", async () => {
  await record({ status: IWorkOrderStatus.Done });
  // A canceled work order also has the status "DONE", and only its variant differs. Going by the
  // status alone, the person's "Done" would seem to be there already, and the work would stay
  // canceled.
  await ask(`mutation { cancelWorkOrder(workOrderId: ${id}) { success } }`);
  await sync();
  const { workOrder } = await ask(`{ workOrder(id: ${id}) { status statusVariant } }`);
  expect(workOrder).toEqual({ status: "DONE", statusVariant: null });
});

test("a status that isn't sent again is still shown offline, though the person went there before the answer came, and the rest failed", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await record({ status: IWorkOrderStatus.Done });
  await logTime(600);
  await changeAtService(IWorkOrderStatus.Done);
  // The service has the same status already, so it is taken out of the record before the rest is
  // sent. From then on, only the copy can show it, and it has to, although the person is offline
  // by then and the rest fails.
  service.control.fail("WorkOrderSyncStateQuery", { how: "hang" });
  const running = sync();
  await vi.waitFor(() => expect(getSent("WorkOrderSyncStateQuery")).toHaveLength(1));
  store.dispatch(changeOfflineModeState(true));
  service.control.release();
  service.control.fail("SyncWorkOrderFields", { how: "error" });
  await running;
  expect(await getPendingWorkOrder(organizationId, id)).toEqual({
    timeEntries: [expect.objectContaining({ duration: 600 })],
  });
  expect(await getLatestCopy(organizationId, id)).toMatchObject({ status: "DONE" });
  expect(store.getState().offlineData.cachedData[organizationId]?.[id]).toMatchObject({ status: "DONE" });
});

test("where a colleague has canceled the work order, the device's copy says so even if the connection then goes", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await logTime(600);
  // `ask` cancels it, so the one who asks "me" below is also the one who completed it.
  await ask(`mutation { cancelWorkOrder(workOrderId: ${id}) { success } }`);
  service.control.fail("SyncWorkOrderFields", { how: "error" });
  await sync();
  const copy = await getLatestCopy(organizationId, id);
  const { me } = await ask("{ me { id } }");
  expect(copy).toMatchObject({ status: "DONE", statusVariant: "CANCELED", completer: { id: me.id } });
  // What the person does to it replaces all that.
  const done = { status: "DONE", statusVariant: null, completer: null };
  expect(copy && mergeWorkOrderForDisplay(copy, { status: IWorkOrderStatus.Done })).toMatchObject(done);
});

test("dropping leaves nothing to send", async () => {
  await logTime(600);
  comment("Never mind");
  await dropPendingWorkOrder(organizationId, id);
  await sync();
  expect(getSent("SyncWorkOrderFields")).toEqual([]);
  // No run was counted, as there was nothing left to start one for.
  expect(getMeta()).toBeUndefined();
});

test("work arrives in its own organization, though another is opened meanwhile", async () => {
  await logTime(600);
  const running = sync();
  // Switched right after the start, while the run is still under way. It has to keep to the
  // organization that it was started for.
  setCurrentOrganizationId(organizationId + 1);
  await running;
  expect(await getAtService()).toMatchObject({ time: 600 });
  expect(await unsentWork.exists()).toBe(false);
});

/**
 * A start of the app as this person. Their kept work has to be opened before the resumption, which
 * sends what it finds.
 */
async function startAs(person: number) {
  await ensureOrganizationId(organizationId);
  await personalWork.open(person);
  await resumeOfflineWork();
}

test("work that was kept at a sign-out is for its person alone", async () => {
  await fetchAndCacheWorkOrder(organizationId, id);
  await logTime(600);
  comment("Mine");
  await personalWork.close({ isKept: true });

  // Another person on the same device: they neither see the kept work nor send it in their name.
  await startAs(userId + 1);
  expect(await unsentWork.exists()).toBe(false);
  expect(getPendingComments(organizationId, id)).toEqual([]);
  await personalWork.close({ isKept: true });
  expect(getSent("SyncWorkOrderFields")).toEqual([]);

  await personalWork.open(userId);
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject({ title: "Pump" });
  await startAs(userId);
  // Started twice on purpose: the second start must neither log the time again nor double the
  // comment.
  await startAs(userId);
  expect(await getAtService()).toMatchObject({ time: 600 });
  expect(getPendingComments(organizationId, id)).toMatchObject([{ content: "Mine" }]);
});

test("a request that outlasts the session leaves no trace, and isn't repeated", async () => {
  await logTime(600);
  const finish = await startSlowSync();
  // The session ends while the request is held back. Its answer comes when nobody is signed in,
  // and must not write anything into the empty store.
  await personalWork.close({ isKept: true });
  await finish();
  expect(store.getState().offlineSyncing).toEqual({ syncData: {}, syncingMeta: {}, attachmentData: {} });

  await startAs(userId);
  // The request had arrived, but the device couldn't note it. The kept record is compared with the
  // service first, so the time isn't 1200.
  expect(await getAtService()).toMatchObject({ time: 600 });
  expect(await unsentWork.exists()).toBe(false);
});

test("a removal that is refused has failed, unless the file is gone", async () => {
  const removal = await getRemovalOfSentFile();
  async function remove(isRefused: boolean) {
    await record({ procedureData: { [rowId]: { valueAttachmentsOperations: [removal] } } });
    if (isRefused) service.control.fail("FillWorkOrderFormValue", { how: "refuse" });
    await sync();
    return getSyncState()?.step;
  }
  // The three run one after another. The first is refused while the file is there, which is a
  // conflict. The second removes it. The third is refused again, but the file is gone, which is
  // what the person wanted.
  expect([await remove(true), await remove(false), await remove(true)]).toEqual([
    "HAS_CONFLICT",
    undefined,
    undefined,
  ]);
});

test("a request that passes its deadline can't arrive after the next attempt", async () => {
  await logTime(600);
  // Only the timeouts are replaced, and they also advance by themselves, as the helper below has
  // to wait for the request.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  const finish = await startSlowSync();
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  // The next attempt starts while the first request still hangs at the service. When that is let
  // go afterwards, it must not log the time a second time.
  await sync();
  await finish();
  await sync();
  expect(await getAtService()).toMatchObject({ time: 600 });
});

test.each([
  ["has arrived", true],
  ["never arrived", false],
])(
  "typed time that was sent online, %s and was corrected is logged once, beside an earlier entry just as long",
  async (_, arrives) => {
    const entry = { duration: 600, type: IWorkOrderTimeType.Work };
    await logTime(600);
    await sync();
    // Asked before the entry is sent, as an online request would. What comes back goes with the
    // corrected entry, which is how it is told from the earlier one that is just as long.
    const [sent] = await getUnlogged(new Errand(organizationId), id, [entry]);
    // Where it has arrived, the service holds 600 twice, and the correction replaces the second.
    // Where it hasn't, the correction is logged as new. Both come to 600 + 900 = 1500.
    if (arrives) await logTime(600).then(sync);
    await record({ timeEntry: { ...entry, ...sent, duration: 900 } });
    await sync();
    expect(await getAtService()).toMatchObject({ time: 1500 });
  },
);

test("an upload that stands still fails, and the next attempt doesn't wait for it", async () => {
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations: [addFile(-2, "a.pdf")] } } });
  service.control.fail("upload", { how: "hang" });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"], shouldAdvanceTime: true });
  const running = sync();
  // The upload has to be under way before the time is moved on, so that it is its standstill that
  // fails.
  await vi.waitFor(() => expect(getUploads()?.[-2]?.progress).toBeGreaterThan(0));
  // Moves on by five minutes, again and again, until the run has given up.
  await vi.waitFor(() =>
    vi.advanceTimersByTimeAsync(300_000).then(() => expect(getSyncState()?.step).toBe("ERRORED")),
  );
  vi.useRealTimers();
  await running;
  // Only now is the hanging upload let go. The run has ended without it, and the file must still
  // arrive just once.
  service.control.release();
  await sync();
  expect(await getAtService()).toMatchObject({ files: ["a.pdf"] });
});

test("a sign-out on a full device keeps comments for their person all the same", async () => {
  comment("Mine");
  // No file can be written while the person signs out, so the comment has to be kept in some other
  // way, and still not show up for the next person.
  const write = vi.spyOn(offlineFolder, "writeText").mockRejectedValue(new Error("No space left."));
  await personalWork.close({ isKept: true });
  write.mockRestore();
  await startAs(userId + 1);
  expect(getSent("SyncWorkOrderFields")).toEqual([]);
  await startAs(userId);
  expect(getPendingComments(organizationId, id)).toMatchObject([{ content: "Mine" }]);
});

test("an answer that may be lost doesn't go over a colleague's, also after a file failed, and \"Done\" waits for it", async () => {
  await record({ status: IWorkOrderStatus.Done, procedureData: { [rowId]: { value: "Worn" } } });
  service.control.fail("SyncWorkOrderFields", { how: "cut" });
  await sync();
  const valueAttachmentsOperations = [addFile(-2, "a.pdf"), addFile(-3, "b.pdf")];
  await record({ procedureData: { [rowId]: { valueAttachmentsOperations } } });
  service.control.fail("upload", { how: "cut" });
  // The upload breaks off, so this run ends before the answer is settled. What was noted about the
  // first attempt has to outlast it, or "Worn" would go over the colleague's "Fine" in the next.
  await sync();
  await ask(`mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "Fine" }) { success } }`);
  await sync();
  // Both files arrive, as they replace nothing. The status stays "OPEN": work isn't reported as
  // done while one of its answers waits for the person.
  expect(await getAtService()).toMatchObject({ status: "OPEN", value: "Fine", files: ["a.pdf", "b.pdf"] });
  expect(getSyncState()?.error).toContain("changed meanwhile");
});

test('an answer that has failed online arrives before "Done", which follows at once', async () => {
  const change = { value: "Worn" };
  getDelayedValues(id).update(rowId, { state: "ERRORED", change, unsent: change });
  await record({ status: IWorkOrderStatus.Done });
  await resumeOfflineWork();
  // "Done" may still be on its way when the resumption returns, so this waits until no state is
  // left for the work order.
  await vi.waitFor(() => expect(getSyncState()).toBeUndefined());
  expect(await getAtService()).toMatchObject({ status: "DONE", value: "Worn" });
});
