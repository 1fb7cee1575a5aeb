/*
 * Checks that a field's answers and files survive requests that fail, arrive late or lose their
 * answer, without going over what a colleague has written meanwhile. `openField` makes a new work
 * order with one field, the helpers then break the line or the service, and the results are read
 * from the service as well as from `delayedValues`, which holds what is unsent. The order of the
 * awaits matters: a row's changes leave one after the other, and each is built from what the one
 * before it left behind.
 */
import { expect, test, vi } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IChecklistOperation, IFormRowAttachmentOperation } from "#/data/schema.generated";
import { store } from "#/data/store/store";
import { ask, getSent, organizationId, service, setUpDevice, userId } from "#/offline/deviceForTests";
import { changeRowFiles } from "#/offline/pending/changeRowFiles";
import { resumeOfflineWork } from "#/offline/resumeOfflineWork";
import { recordChange } from "#/offline/shared/recordChange";
import { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";
import { offlineFolder } from "#/platform/files/offlineFolder";
import { startUpload } from "#/ui/attachments/uploading/uploads";
import { getAllDelayedValues, getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { recordUnsavedAnswers } from "#/workorders/details/procedure/recordUnsavedAnswers";
import { getRowRecording } from "#/workorders/details/procedure/rowRecording";
import { getRowSaving } from "#/workorders/details/procedure/rowSaving";
import { sendUnsavedAnswers } from "#/workorders/shared/sendUnsavedAnswers";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";

vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));
vi.mock("#/platform/files/fileContent", () => ({
  getFileContent: async (uri: string) => uri,
  hasFileContent: async () => true,
}));
setUpDevice();

/** A procedure's only field, as its screen has it. */
async function openField(row: object) {
  const input = {
    workOrder: { title: "Pump", assigneeIds: [userId] },
    workOrderForm: { title: "Check", rows: [row] },
  };
  const { createWorkOrder } = await ask(
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input },
  );
  const { id } = createWorkOrder.workOrder;
  const client = await getGraphQLClient();
  // Puts the row into the client's cache, where `save` reads it as long as no answer was lost.
  // This is also the one `WorkOrderDetails` request that the case with the quick ticks counts.
  const { data } = await client.query({ query: WorkOrderDetailsDocument, variables: { id } });
  const field = data?.workOrder?.form?.rows[0];
  if (!field) throw new Error("The field is missing.");
  const delayedValues = getDelayedValues(id);
  // Asks the service itself: an answer that is merely held in the row can't pass for a saved one
  // here.
  const getValue = async () =>
    (await ask(`{ workOrder(id: ${id}) { form { rows { value } } } }`)).workOrder.form.rows[0].value;
  // The value goes into the query's text as it is, so it may contain neither quotes nor line
  // breaks.
  const answerAsColleague = (value: string) =>
    ask(`mutation { fillWorkOrderFormRow(rowId: ${field.id}, input: { value: "${value}" }) { success } }`);
  // No `tellFailure` is passed, so a failure shows only in `delayedValues`, as the row's state and
  // as a banner.
  return { field, delayedValues, getValue, answerAsColleague, ...getRowSaving({ client, delayedValues }) };
}

const getFills = () => getSent("FillWorkOrderFormValue");

/** An answer to which none comes back. Gives what lets its request arrive. */
async function saveInVain(save: () => Promise<void>) {
  // Taken before the spy replaces it, or the mock would call itself.
  const send = fetch;
  const requests: (() => Promise<unknown>)[] = [];
  const line = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    // Other requests pass, above all the one with which `save` asks for the row's present state
    // after a lost answer.
    if (!String(request?.body).includes("FillWorkOrderFormValue")) return send(url, request);
    // Kept without its signal, as the app may have aborted the request by the time it is let
    // through.
    requests.push(() => send(url, { ...request, signal: undefined }));
    throw new TypeError("Failed to fetch");
  });
  await save();
  line.mockRestore();
  return () => Promise.all(requests.map((arrive) => arrive()));
}

// Both changes share the row's queue: the file is refused first and marks the row as failed, then
// the answer arrives. Trying the file again would save the row's `change` along with it, so a
// "PASS" that was still held would replace the colleague's "FAIL".
test("an answer that has arrived isn't sent again with a file that failed beside it", async () => {
  const { field, delayedValues, getValue, answerAsColleague, save, saveFiles } = await openField({
    type: "RADIO_STANDARD_TEST",
    label: "Valve",
  });
  const attachment = {
    originalUrl: `${service.url}/crack.txt`,
    fileName: "crack.txt",
    mimeType: "text/plain",
  };
  const file = { ...attachment, fileId: "1", resizableUrl: "" };
  delayedValues.files.set(field.id, [
    { localId: "1", localFile: null, status: "UPLOADED", attachment: file },
  ]);
  const addFile = () => saveFiles(field, [{ attachment, operation: IFormRowAttachmentOperation.Add }]);
  // The service refuses the file, which was never uploaded.
  await Promise.all([addFile(), save(field, { value: "PASS" })]);
  expect(await getValue()).toBe("PASS");
  expect(delayedValues.get(field.id)?.state).toBe("ERRORED");
  // An answer that has arrived is held for another 1750 ms, longer than the second that `waitFor`
  // allows by default.
  await vi.waitFor(() => expect(delayedValues.get(field.id)?.value).toBeUndefined(), 5000);
  await answerAsColleague("FAIL");
  await addFile();
  expect(await getValue()).toBe("FAIL");
});

// The file has neither content on the device nor an attachment, so it stays with the row whatever
// happens to the answer. The banner has to follow the answer alone: one after two lost attempts,
// none after the third has arrived.
test("a file that can't be uploaded doesn't hold the banner of an answer that is saved by now", async () => {
  const { field, delayedValues, save } = await openField({ type: "RADIO_STANDARD_TEST", label: "Valve" });
  delayedValues.files.set(field.id, [
    { localId: "1", localFile: null, attachment: null, status: "CANCELLED" },
  ]);
  await saveInVain(() => save(field, { value: "PASS" }));
  // It would cover those of later answers.
  await saveInVain(sendUnsavedAnswers);
  expect(delayedValues.banners).toHaveLength(1);
  await save(field, { value: "PASS" });
  expect(delayedValues.banners).toEqual([]);
});

// All four are called before the first is answered. Each waits for its turn and then reads the row
// from the client's cache, as an answered tick leaves no attempt behind that would have to be
// checked with the service.
test("ticks that follow each other quickly are sent without asking for the whole work order between them", async () => {
  const choices = ["Oil", "Belt", "Guard", "Valve"].map((label) => ({ label }));
  const { field, getValue, save } = await openField({ type: "CHECKLIST", label: "Checked", choices });
  await Promise.all(
    choices.map(({ label: checkValue }) =>
      save(field, { value: "", checklistChange: { checkValue, operation: IChecklistOperation.Add } }),
    ),
  );
  expect(await getValue()).toBe('["Oil","Belt","Guard","Valve"]');
  // Its screen's.
  expect(getSent("WorkOrderDetails")).toHaveLength(1);
});

const { Add, Remove } = IChecklistOperation;
/**
 * The empty value isn't sent. For an item, `save` sends `checkValue` with the operation, here
 * "Oil" to be added or removed.
 */
const tick = (operation: IChecklistOperation) => ({
  value: "",
  checklistChange: { checkValue: "Oil", operation },
});

// With the number: 3 is lost, 4 is lost, then 3 arrives. The next attempt at 4 finds a 3 that
// wasn't there when the last one left, and can't tell it from a colleague's, so it is refused on
// the device. Only after `decide` does 4 go out.
test.each([
  ["a number", { type: "NUMBER" }, { value: "3" }, { value: "4" }, "3", "4"],
  ["a tick", { type: "CHECKLIST", choices: [{ label: "Oil" }] }, tick(Add), tick(Remove), '["Oil"]', "[]"],
])(
  "the correction of %s counts, though the request before it arrives only after its own was lost",
  async (_, row, slip, correction, late, corrected) => {
    const { field, delayedValues, getValue, save } = await openField({ ...row, label: "Pressure" });
    const arrive = await saveInVain(() => save(field, slip));
    await saveInVain(() => save(field, correction));
    await arrive();
    expect(await getValue()).toBe(late);
    // Somebody else might have answered: the person decides.
    await save(field, correction);
    expect(await getValue()).toBe(late);
    delayedValues.decide(field.id);
    await save(field, correction);
    expect(await getValue()).toBe(corrected);
  },
);

// The refusal comes from `save` itself: it fetches the row, finds 6 where the lost attempt knew of
// no value, and sends nothing. The 5 stays in `unsent`, so that the person can still decide for
// it.
test("an answer that may be lost doesn't go over a colleague's before the person has seen that", async () => {
  const { field, delayedValues, getValue, answerAsColleague, save } = await openField({
    type: "NUMBER",
    label: "Pressure",
  });
  await saveInVain(() => save(field, { value: "5" }));
  await answerAsColleague("6");
  await save(field, { value: "5" });
  expect(await getValue()).toBe("6");
  expect(delayedValues.get(field.id)).toMatchObject({ value: "5", state: "ERRORED", unsent: { value: "5" } });
  delayedValues.decide(field.id);
  await save(field, { value: "5" });
  expect(await getValue()).toBe("5");
});

// Giving up clears the unsent "FAIL" together with its attempt. The "PASS" after it therefore
// counts as a new answer, and isn't dropped for being the same as the one saved first.
test("whoever has given an answer up, and then sees a colleague's, may answer again as it was before", async () => {
  const { field, delayedValues, getValue, answerAsColleague, save } = await openField({
    type: "RADIO_STANDARD_TEST",
    label: "Valve",
  });
  await save(field, { value: "PASS" });
  await saveInVain(() => save(field, { value: "FAIL" }));
  delayedValues.set(field.id, undefined);
  await answerAsColleague("FLAG");
  await save(field, { value: "PASS" });
  expect(await getValue()).toBe("PASS");
});

// The second answer queues behind the first, which hangs. Its input is built under
// `whileNoneIsRecorded`, as the recording runs, so by its turn it is on the device and no longer
// in the row: `getInput` gives null, which counts as success without a request.
test("an answer that waits for another one doesn't leave while it is recorded offline", async () => {
  const { field, getValue, answerAsColleague, save } = await openField({ type: "NUMBER", label: "Pressure" });
  service.control.fail("FillWorkOrderFormValue", { how: "hang" });
  const first = save(field, { value: "3" });
  await vi.waitFor(() => expect(getFills()).toHaveLength(1));
  const second = save(field, { value: "4" });
  const write = offlineFolder.writeText;
  // Lets the first request finish in the middle of the recording, the one moment at which the
  // second could slip out beside its own record.
  vi.spyOn(offlineFolder, "writeText").mockImplementation(async (path, text) => {
    service.control.release();
    await first;
    // By now the second one would leave.
    await new Promise((resolve) => setTimeout(resolve));
    return write(path, text);
  });
  await recordUnsavedAnswers();
  await second;
  expect(getFills()).toHaveLength(1);
  await syncPendingWorkOrders(organizationId);
  expect(await getValue()).toBe("4");
  // A second synchronization must find nothing left to send, or 4 would replace the colleague's 5.
  await answerAsColleague("5");
  await syncPendingWorkOrders(organizationId);
  expect(await getValue()).toBe("5");
});

/** The service adds files, but nobody hears of it. */
function loseAnswersToFiles() {
  const send = fetch;
  return vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    const answer = await send(url, request);
    if (String(request?.body).includes("attachmentOperations")) throw new TypeError("Failed");
    return answer;
  });
}

// The file follows the lost answer in the row's queue and changes the row at the service. That
// change is the person's own, so it must not make the next attempt at "Worn" look as if it went
// over somebody else's answer.
test.each([false, true])(
  "a lost answer is sent again after the person's own file in its field, also if the file's answer is lost (%s)",
  async (isFileLost) => {
    const row = { type: "TEXT", label: "State" };
    const { field, delayedValues, getValue, save, saveFiles } = await openField(row);
    const attachment = {
      originalUrl: "file:///crack.pdf",
      fileName: "crack.pdf",
      mimeType: "application/pdf",
    };
    service.control.fail("FillWorkOrderFormValue", { how: "cut" });
    const line = isFileLost ? loseAnswersToFiles() : undefined;
    await Promise.all([
      save(field, { value: "Worn" }),
      saveFiles(field, [{ attachment, operation: IFormRowAttachmentOperation.Add }]),
    ]);
    line?.mockRestore();
    expect(delayedValues.get(field.id)?.state).toBe("ERRORED");
    await save(field, { value: "Worn" });
    expect(await getValue()).toBe("Worn");
  },
);

test.each([
  ["nobody", null, "FAIL"],
  ["a colleague", "FLAG", "FLAG"],
])(
  "after its field's file, whose answer was lost, too, a lost answer gives way only to a colleague's: %s has answered",
  async (_, theirs, value) => {
    const row = { type: "RADIO_STANDARD_TEST", label: "Valve" };
    const { field, delayedValues, getValue, answerAsColleague, save, saveFiles } = await openField(row);
    const attachment = {
      originalUrl: "file:///a.pdf",
      fileName: "a.pdf",
      mimeType: "application/pdf",
    };
    const file = { ...attachment, fileId: "1", resizableUrl: "" };
    // `upload` finds the file by its `originalUrl` and puts the uploaded one in its place. As its
    // answer is lost, it stays listed as unsent, which makes `save` allow for it when it compares
    // the row with the service's.
    delayedValues.files.set(field.id, [
      { localId: "1", localFile: null, status: "UPLOADED", attachment: file },
    ]);
    const line = loseAnswersToFiles();
    await saveFiles(field, [{ attachment, operation: IFormRowAttachmentOperation.Add }]);
    line.mockRestore();
    await saveInVain(() => save(field, { value: "FAIL" }));
    if (theirs) await answerAsColleague(theirs);
    await sendUnsavedAnswers();
    expect(await getValue()).toBe(value);
  },
);

// Saving the file first tries the refused answer again, and that takes the refusal off it. As this
// attempt breaks off without an answer, "Worn" counts as lost rather than refused, and
// `sendUnsavedAnswers` takes it along.
test("a refused answer that goes along with a file is sent by itself after the line has broken", async () => {
  const { field, getValue, save, saveFiles } = await openField({ type: "TEXT", label: "State" });
  service.control.fail("FillWorkOrderFormValue", { how: "refuse" });
  await save(field, { value: "Worn" });
  const attachment = { originalUrl: `${service.url}/crack.txt`, fileName: "crack.txt" };
  const line = vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  await saveFiles(field, [{ attachment, operation: IFormRowAttachmentOperation.Add }]);
  line.mockRestore();
  expect(await getValue()).toBe(null);
  await sendUnsavedAnswers();
  expect(await getValue()).toBe("Worn");
});

const setStatus = (id: number, status: string) =>
  ask(`mutation { changeWorkOrderStatus(input: { workOrderId: ${id}, status: ${status} }) { success } }`);

test("once a colleague has completed the work order, what has failed arrives, but not over theirs: that becomes a comment, and what is refused waits", async () => {
  const row = { type: "TEXT", label: "State" };
  const [lost, overtaken] = [await openField(row), await openField(row)];
  const [late, wrong, corrected] = [await openField(row), await openField(row), await openField(row)];
  for (const { save, field } of [lost, overtaken]) await saveInVain(() => save(field, { value: "Worn" }));
  await overtaken.answerAsColleague("Mended");
  await wrong.save(wrong.field, { value: "Wet".repeat(2000) });
  // The expected values and refusals below follow this order, not the one in which the fields were
  // opened.
  const fields = [lost, late, overtaken, wrong, corrected];
  const ids = fields.map(({ delayedValues }) => delayedValues.workOrderId);
  for (const id of ids) await setStatus(id, "DONE");
  // Their screens may not have heard of it.
  await late.save(late.field, { value: "Dry" });
  expect(late.delayedValues.get(late.field.id)).toMatchObject({ value: "Dry", state: "ERRORED" });
  // Refused because the work order is done, yet the attempt notes what the field held. So "Clean",
  // written while it is open again, is recognized as newer.
  await corrected.save(corrected.field, { value: "Dry" });
  await setStatus(corrected.delayedValues.workOrderId, "OPEN");
  await corrected.answerAsColleague("Clean");
  await setStatus(corrected.delayedValues.workOrderId, "DONE");

  await resumeOfflineWork();
  const values = await Promise.all(fields.map(({ getValue }) => getValue()));
  expect(values).toEqual(["Worn", "Dry", "Mended", null, "Clean"]);
  expect(getAllDelayedValues().filter(({ unsavedRows }) => unsavedRows.size > 0)).toEqual([]);
  const pending = store.getState().offlineData.pendingData[organizationId];
  const refusals = ids.map((id) => Object.values(pending?.[id]?.procedureData ?? {})[0]?.refusal);
  expect(refusals).toEqual([undefined, undefined, undefined, expect.any(String), undefined]);
  const threads = store.getState().pendingMessagesV2[organizationId] ?? {};
  const comments = Object.values(threads).flatMap((thread) => thread.map(({ content }) => content));
  // From `overtaken` and `corrected`, whose fields hold a colleague's answer. The others have
  // nothing to give way to.
  expect(comments).toEqual([
    expect.stringMatching(/^State \(.+\)\nWorn$/),
    expect.stringMatching(/^State \(.+\)\nDry$/),
  ]);
});

// Recording a file for offline stops its upload, but skips values whose organization isn't the
// current one. The upload hangs until after the switch, so the report can only come from one that
// was left running.
test('an upload goes on in the organization that the person has left: "Done" waits for it there', async () => {
  const { field, delayedValues } = await openField({ type: "FILE", label: "Belt" });
  const localFile = { uri: "", name: "belt.txt", blob: new Blob(["worn"]) };
  service.control.fail("upload", { how: "hang" });
  const report = vi.fn<Parameters<typeof startUpload>[2]>();
  void startUpload("1", localFile, report);
  delayedValues.files.set(field.id, [{ localId: "1", localFile, status: "UPLOADING", attachment: null }]);
  setCurrentOrganizationId(organizationId + 1);
  await resumeOfflineWork();
  service.control.release();
  await vi.waitFor(() =>
    expect(report).toHaveBeenCalledWith(expect.objectContaining({ fileName: "belt.txt" })),
  );
});

// When the first is recorded, the row's `change` is already the second's, so the first returns
// without settling the row. An empty text is an answer too, hence the exact comparison with "".
test("an answer is held until it is recorded itself, not only the one before it", async () => {
  const { field, delayedValues } = await openField({ type: "TEXT", label: "Remarks" });
  const { save } = getRowRecording(delayedValues);
  const first = save(field, { value: "D" });
  const second = save(field, { value: "" });
  await first;
  expect(delayedValues.get(field.id)?.value).toBe("");
  await second;
  expect(delayedValues.get(field.id)).toBeUndefined();
});

// The answer does arrive, unnoticed, and "Mended" then replaces it. Sent again from the record,
// "Worn" would undo that; it has to stay on the device with a refusal instead.
test.each(["before", "during"])(
  "an answer that was lost %s a synchronization, and is recorded only during it, doesn't go over a colleague's",
  async (moment) => {
    const row = { type: "TEXT", label: "State" };
    const { field, delayedValues, getValue, answerAsColleague, save } = await openField(row);
    const { workOrderId } = delayedValues;
    async function loseAnswer() {
      const arrive = await saveInVain(() => save(field, { value: "Worn" }));
      await arrive();
      await answerAsColleague("Mended");
    }
    const attachment = { fileName: "a.pdf", originalUrl: "file:///a.pdf", mimeType: "application/pdf" };
    const addition = { operation: IFormRowAttachmentOperation.Add, attachmentId: -2, attachment };
    // Gives the synchronization a file to upload, and so a step at which it can be held while the
    // answer is recorded.
    await recordChange(organizationId, workOrderId, (record) => changeRowFiles(record, field, [addition]));

    if (moment === "before") await loseAnswer();
    service.control.fail("upload", { how: "hang" });
    const running = syncPendingWorkOrders(organizationId);
    const getStep = () => store.getState().offlineSyncing.syncData[organizationId]?.[workOrderId]?.step;
    await vi.waitFor(() => expect(getStep()).toBe("UPLOADING_ATTACHMENTS"));
    if (moment === "during") await loseAnswer();
    await recordUnsavedAnswers();
    service.control.release();
    await running;
    // The answer was recorded while the first run was at its upload. Another run shows that it
    // doesn't go over "Mended" later either.
    await syncPendingWorkOrders(organizationId);
    expect(await getValue()).toBe("Mended");
    const { procedureData } = store.getState().offlineData.pendingData[organizationId]?.[workOrderId] ?? {};
    expect(procedureData?.[field.id]).toMatchObject({ value: "Worn", refusal: expect.any(String) });
  },
);
