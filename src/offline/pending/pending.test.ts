import { afterEach, expect, test, vi } from "vitest";
import {
  IChecklistOperation,
  IFormRowAttachmentOperation,
  IFormRowType,
  IWorkOrderStatus,
  IWorkOrderTimeType,
} from "#/data/schema.generated";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { persistor, store } from "#/data/store/store";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { migrateRowAttachments } from "#/offline/files/migrateRowAttachments";
import { getPendingWorkOrderPath } from "#/offline/files/paths";
import { getPendingWorkOrder } from "#/offline/files/pendingFiles";
import { files, offlineFolder } from "#/offline/offlineFolderForTests";
import { mergeChange, type PendingChange } from "#/offline/pending/mergeChange";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { loadPendingWorkOrders, mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";

vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));

const { Add, Remove } = IFormRowAttachmentOperation;
const time = (duration: number) => ({ duration, type: IWorkOrderTimeType.Work });
const stopped = (duration: number) => ({
  timeEntry: { ...time(duration), startTime: "2026-01-05T08:00:00.000Z" },
});
const check = (op: IChecklistOperation, value: string) => ({ checklistOperations: [{ op, value }] });
const record = (change: PendingChange) =>
  mergeAndSavePendingWorkOrder(1, 7, (old) => mergeChange(old, change));
const restart = () => persistor.open(null);

afterEach(async () => {
  vi.restoreAllMocks();
  await restart();
  files.clear();
});

test("changes add up, and are shown on the cached work order", () => {
  const photo = { originalUrl: "file:///new.jpg", mimeType: "image/jpeg" };
  const changes: PendingChange[] = [
    { status: IWorkOrderStatus.OnHold, timeEntry: { ...time(600), userId: 3, workOrderId: 7 } },
    { procedureData: { 1: check(IChecklistOperation.Add, "A"), 2: { value: null } } },
    { procedureData: { 1: check(IChecklistOperation.Remove, "A") } },
    { procedureData: { 1: check(IChecklistOperation.Add, "B"), 2: { value: undefined, notes: "" } } },
    {
      procedureData: {
        3: {
          valueAttachmentsOperations: [
            { operation: Add, attachmentId: -2, attachment: photo },
            { operation: Add, attachmentId: -3, attachment: photo },
            { operation: Remove, attachmentId: -3 },
            { operation: Remove, attachmentId: 11 },
          ],
        },
      },
    },
    { timeEntry: time(0) },
    { status: IWorkOrderStatus.Done, timeEntry: time(300) },
  ];
  const pending = changes.reduce(mergeChange, {});
  expect(pending.timeEntries).toEqual([time(600), time(300)]);
  expect(pending.procedureData?.[1]?.checklistOperations).toEqual([
    { op: "REMOVE", value: "A" },
    { op: "ADD", value: "B" },
  ]);

  const rows = [
    { id: 1, type: IFormRowType.Checklist, value: '["B","A","C"]' },
    { id: 2, type: IFormRowType.Text, value: "Worn", notes: { text: "See left side" } },
    { id: 3, valueAttachments: [{ id: 10 }, { id: 11 }] },
  ];
  const cached: CachedWorkOrder = Object({
    status: "OPEN",
    statusUser: { firstName: "The requester" },
    timeInfo: { totalTime: 3600 },
    form: { rows },
  });
  expect(mergeWorkOrderForDisplay(cached, pending)).toMatchObject({
    status: "DONE",
    statusUser: null,
    timeInfo: { totalTime: 4500 },
    form: {
      rows: [
        { value: '["B","C"]' },
        { value: null, notes: null },
        {
          valueAttachments: [
            { id: 10 },
            { id: -2, __typename: "ImageAttachment", resizableUrl: photo.originalUrl },
          ],
        },
      ],
    },
  });
});

test("no change is lost to a restart, to another change or to a reading at the same time", async () => {
  await record({ timeEntry: time(1) });
  await restart();
  await Promise.all([
    record({ timeEntry: time(2) }),
    loadPendingWorkOrders(1),
    record({ timeEntry: time(3) }),
  ]);
  const expected = { timeEntries: [time(1), time(2), time(3)] };
  expect(store.getState().offlineData.pendingData).toEqual({ 1: { 7: expected } });
  expect(await getPendingWorkOrder(1, 7)).toEqual(expected);
});

test("a stopwatch that is recorded again adds only the time since", () => {
  const { timeEntries } = [600, 600, 900, 900].map(stopped).reduce<PendingWorkOrder>(mergeChange, {});
  expect(timeEntries).toMatchObject([
    { duration: 600 },
    { duration: 300, startTime: "2026-01-05T08:10:00.000Z" },
  ]);
});

test("a change that the device has no room for stays in the store, and is written with the next", async () => {
  await record({ timeEntry: time(1) });
  vi.spyOn(offlineFolder, "writeText").mockRejectedValueOnce(new Error("No space left"));
  await record({ timeEntry: time(2) });
  expect((await loadPendingWorkOrders(1))[7]?.timeEntries).toHaveLength(2);
  await record({ timeEntry: time(3) });
  expect((await getPendingWorkOrder(1, 7))?.timeEntries).toHaveLength(3);
});

test("a record of an old build gets its file listed once, under the folder's present path", async () => {
  const folder = getPendingWorkOrderPath(1, 7);
  await offlineFolder.makeFolder(folder);
  const attachment = '{"id":-2,"originalUrl":"___ℤλ"OFFLINE_FOLDER___/1/wo_pending/7/a.jpg"}';
  files.set(`${folder}/work_order.json`, `{"procedureData":{"4":{"valueAttachment":${attachment}}}}`);
  await migrateRowAttachments();
  await migrateRowAttachments();
  expect((await getPendingWorkOrder(1, 7))?.procedureData?.[4]?.valueAttachmentsOperations).toEqual([
    { operation: "ADD", attachmentId: -2, attachment: { id: -2, originalUrl: `${folder}/a.jpg` } },
  ]);
  expect(files.get(`${folder}/work_order.json`)).not.toContain(offlineFolder.documentsPath);
});
