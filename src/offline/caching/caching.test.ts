/*
 * Runs the offline cache of work orders against a service and a folder made for tests, and checks
 * which requests go out and which files remain. A typical test fills the cache with a refresh,
 * changes something on the service, then refreshes again and compares the ids that were asked for.
 * Failures are ordered beforehand through service.control: a request can end in an error, be cut,
 * or hang until release is called. Requests add up in one record, so it is emptied where earlier
 * ones would spoil a count.
 */
import { expect, test, vi } from "vitest";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { CACHE_SELECTOR, changeOfflineModeState } from "#/data/store/offlineSettings";
import { upsertPendingMessage } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { CACHED_AT_ONCE, fetchAndCacheWorkOrder } from "#/offline/caching/fetchAndCacheWorkOrder";
import { fetchPictures } from "#/offline/caching/fetchPictures";
import { clearCache, refreshCache } from "#/offline/caching/refreshCache";
import { ask, getSent, organizationId, service, setUpDevice, userId } from "#/offline/deviceForTests";
import {
  CACHED_FILES,
  type CachedWorkOrder,
  getCachedWorkOrderComments,
  getCachedWorkOrderDetails,
  getCachedWorkOrderIds,
  getCachedWorkOrderMetadata,
  getCachedWorkOrdersMetadata,
  withCachedFiles,
} from "#/offline/files/cachedFiles";
import { cacheWorkOrder } from "#/offline/files/cacheWorkOrder";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { savePendingWorkOrder } from "#/offline/files/pendingFiles";
import { files, offlineFolder } from "#/offline/offlineFolderForTests";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { addStatusToCopy } from "#/offline/shared/addStatusToCopy";
import { cachePushedWorkOrder } from "#/offline/shared/cachePushedWorkOrder";
import { getCommentThreadId } from "#/offline/pending/pendingComments";
import { personalWork } from "#/offline/shared/personalWork";
import { renewCopy } from "#/offline/shared/renewCopy";

// vi.mock is moved above the imports, so the caching code works on the same files map that the
// tests read and write directly.
vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));
setUpDevice();

/**
 * The default choice covers more work orders than ASSIGNED_TO_ME does, and the tests that switch
 * between the two rely on it.
 */
const refresh = (cache = CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS) =>
  refreshCache({ organizationId, userId, cache }, "test");
const getIds = () => getCachedWorkOrderIds(organizationId);
const getLastSync = () => store.getState().offlineSettings.lastSync;

/** Which work orders a refresh fetches. */
async function getFetched() {
  // Otherwise the requests of earlier refreshes would be among the results.
  service.control.received.requests.length = 0;
  await refresh();
  // Requests may go out in any order, hence the sorting. toSorted without a comparator orders
  // numbers as text, 10 before 9, so an expected list of several ids needs the same sort.
  const [details, comments] = ["WorkOrderDetails", "WorkOrderComments"].map((name) =>
    getSent(name)
      .map(({ id }) => id)
      .toSorted(),
  );
  return { details, comments };
}

test("fetches only what has changed, and removes what is no longer the person's", async () => {
  await refresh();
  // Three work orders get a change of their own below, and the last of the others gets the unsent
  // one, so at least four must be cached.
  const [done = 0, commented = 0, timed = 0, ...others] = await getIds();
  expect(others).not.toEqual([]);
  // Nothing has changed yet, so whatever later refreshes fetch is due to the changes below.
  expect(await getFetched()).toEqual({ details: [], comments: [] });

  await ask("mutation($id: Int!) { archiveWorkOrder(workOrderId: $id, archive: true) { success } }", {
    id: done,
  });
  // It was cached before the device's clock was set back.
  const metadata = await getCachedWorkOrderMetadata(organizationId, done);
  // By this time the copy is newer than its archiving, yet it must go.
  files.set(
    `${getCachedWorkOrderPath(organizationId, done)}/${CACHED_FILES.metadata}`,
    JSON.stringify({ ...metadata, cachedAt: "2999-01-01T00:00:00.000Z" }),
  );
  // That has been refused, and waits for nothing.
  const message = { localId: "refused", createdAt: new Date().toISOString(), status: "ERRORED" } as const;
  store.dispatch(upsertPendingMessage({ organizationId, parentId: getCommentThreadId(done), message }));
  await ask(
    `mutation($id: Int!) { syncWorkOrderFields(workOrderId: $id, workOrderData: {
      comments: [{ content: "Mind the step", type: TEXT }]
    }) { success } }`,
    { id: commented },
  );
  // Changes nothing but its `updatedAt`.
  await ask("mutation($id: Int!) { syncWorkOrderFields(workOrderId: $id, workOrderData: {}) { success } }", {
    id: timed,
  });
  // This one has unsent changes.
  const closed = others.at(-1) ?? 0;
  // Unsent changes hold on to a copy that archiving would otherwise remove: it stays among the ids
  // below, without being fetched.
  await savePendingWorkOrder(organizationId, closed, { status: IWorkOrderStatus.OnHold });
  await ask("mutation($id: Int!) { archiveWorkOrder(workOrderId: $id, archive: true) { success } }", {
    id: closed,
  });
  // Kept for the comparison below: a copy that is renewed without asking for comments must not
  // lose its thread.
  const thread = await getCachedWorkOrderComments(organizationId, timed);
  // Both have a new updatedAt, but a message has come to just one of them, so one request for
  // comments is enough.
  expect(await getFetched()).toEqual({ details: [commented, timed].toSorted(), comments: [commented] });
  expect(await getIds()).toEqual([commented, timed, ...others]);
  expect(JSON.stringify(await getCachedWorkOrderComments(organizationId, commented))).toContain(
    "Mind the step",
  );
  expect(await getCachedWorkOrderComments(organizationId, timed)).toEqual(thread);

  await refresh(CACHE_SELECTOR.ASSIGNED_TO_ME);
  // There were others.length + 2 copies before, and the narrower choice has to drop at least one.
  expect((await getIds()).length).toBeLessThan(others.length + 2);
  await clearCache(organizationId);
  // Clearing spares the copy whose changes haven't been sent.
  expect(await getIds()).toEqual([closed]);
});

const rename = (assetId: number, name: string) =>
  ask(`mutation { editAsset(input: { assetId: ${assetId}, asset: { name: "${name}" } }) { success } }`);

test("a copy names the machine, the building and the steps as they are by now, though its work order hasn't changed", async () => {
  const { createFormTemplate, createAsset } = await ask(`mutation {
    createFormTemplate(input: { form: { title: "Seal", rows: [{ type: CHECK, label: "Open the bypass" }] } }) {
      form { id rows { id } }
    }
    createAsset(input: { asset: { name: "Pump 3" } }) { asset { id } }
  }`);
  const { id: templateId, rows } = createFormTemplate.form;
  const pumpId = createAsset.asset.id;
  const { createAsset: motor } = await ask(
    `mutation { createAsset(input: { asset: { name: "Motor", parentId: ${pumpId} } }) { asset { id } } }`,
  );
  const placeIds: number[] = [];
  for (const name of ["North Wing", "Basement", "Pump Room"]) {
    // Each place lies in the one created before it, so Pump Room is in Basement and Basement in
    // North Wing. The first has no parent, since at(-1) of an empty list is undefined.
    const location = { name, parentId: placeIds.at(-1) };
    const { createLocation } = await ask(
      `mutation ($input: CreateLocationInput!) { createLocation(input: $input) { location { id } } }`,
      { input: { location } },
    );
    placeIds.push(createLocation.location.id);
  }
  // The work order names just the innermost machine and place, but its copy also shows those
  // around them.
  const equipment = { assetId: motor.asset.id, locationId: placeIds.at(-1) };
  const { createWorkOrder } = await ask(
    `mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }`,
    {
      input: {
        workOrder: { title: "Replace the seal", ...equipment, assigneeIds: [userId] },
        workOrderForm: { formTemplateId: templateId },
      },
    },
  );
  const { id } = createWorkOrder.workOrder;
  // The device's clock is wrong.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3_600_000 });
  // Only Date is faked, one hour ahead. The copy is therefore dated later than the renames that
  // follow, and comparing its time with theirs would miss them.
  await refresh();
  vi.useRealTimers();

  await rename(motor.asset.id, "Engine");
  expect((await getFetched()).details).toEqual([id]);
  await rename(pumpId, "Pump 4");
  // The parent machine is two steps away from the work order, and its name still makes the copy
  // outdated.
  expect((await getFetched()).details).toEqual([id]);
  await ask(
    `mutation { editLocation(input: { locationId: ${placeIds[0]}, location: { name: "Old Wing" } }) { success } }`,
  );
  expect((await getFetched()).details).toEqual([id]);
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject({
    asset: { name: "Engine", parent: { name: "Pump 4" } },
    location: { name: "Pump Room", parent: { name: "Basement", parent: { name: "Old Wing" } } },
  });
  // Thousands of work orders may lie on a machine whose record changes daily.
  await rename(motor.asset.id, "Engine");
  // The name was already "Engine", so the machine's record is written without changing what a copy
  // shows, and nothing is fetched.
  expect((await getFetched()).details).toEqual([]);

  await ask(`mutation {
    upsertFormTemplateRow(
      templateId: ${templateId}, input: { row: { id: ${rows[0].id}, type: CHECK, label: "Close the bypass" } }
    ) { success }
    updateOpenWorkOrderTemplate(input: { templateId: ${templateId} }) { success }
  }`);
  expect((await getFetched()).details).toEqual([id]);
  expect(await getCachedWorkOrderDetails(organizationId, id)).toMatchObject({
    form: { rows: [{ label: "Close the bypass" }] },
  });
  // The renewed copy has to count as up to date, or the same work order would be fetched with each
  // refresh.
  expect((await getFetched()).details).toEqual([]);

  await ask(`mutation { archiveAsset(assetId: ${motor.asset.id}, archive: true) { success } }`);
  // Archiving leaves the machine's name alone and makes the copy outdated nevertheless.
  expect((await getFetched()).details).toEqual([id]);
});

test("somebody with hundreds of work orders has them all on the device, also where pictures are blocked", async () => {
  const input = `{ workOrder: { title: "Check a smoke detector", assigneeIds: [${userId}] } }`;
  // The aliases n0 to n149 put 150 creations into one request.
  const creations = Array.from(
    { length: 150 },
    (_, n) => `n${n}: createWorkOrder(input: ${input}) { success }`,
  );
  await ask(`mutation { ${creations.join(" ")} }`);
  // Each download fails, which stands for a network that lets the service through but not the
  // pictures.
  const download = vi.spyOn(offlineFolder, "download").mockRejectedValue(new Error("no answer in time"));
  await refresh();
  // The person had work orders before, so there must be more than the 150 new ones.
  expect((await getIds()).length).toBeGreaterThan(creations.length);
  // Each may take a minute to fail.
  expect(download.mock.calls.length).toBeLessThan(20);
  // Missing pictures don't keep the update from counting as complete.
  expect(getLastSync()).toBeDefined();
  download.mockRestore();
  await refresh();
  const copies = await getCachedWorkOrdersMetadata(organizationId);
  // Once downloads work again, a single refresh fills the gaps in all copies.
  expect(copies.filter(({ missingPictures = [] }) => missingPictures.length > 0)).toEqual([]);
});

// An error costs just its own work order, so one is asked for again. Two requests that are cut
// leave CACHED_AT_ONCE of them open, as many as are asked for at a time.
test.each([
  ["error", 1, 1],
  ["cut", 2, CACHED_AT_ONCE],
] as const)(
  'after a request\'s "%s", %i times, the others are cached, and %i are asked for again',
  async (how, times, count) => {
    service.control.fail("WorkOrderDetails", { how }, times);
    await refresh();
    // lastSync stays unset as long as a work order is missing, so that a partial update isn't
    // shown as a complete one.
    expect(getLastSync()).toBeUndefined();
    expect((await getFetched()).details).toHaveLength(count);
    expect(getLastSync()).toBeDefined();
  },
);

test("a copy that couldn't be renewed once time was logged is fetched with the next update", async () => {
  await refresh();
  const [workOrderId = 0] = await getIds();
  await ask(
    `mutation($workOrderTime: WorkOrderTimeInput!) {
      createWorkOrderTime(input: { workOrderTime: $workOrderTime }) { success }
    }`,
    { workOrderTime: { workOrderId, duration: 600, type: "WORK" } },
  );
  // This failure meets the request of renewCopy. The next refresh must still notice that the copy
  // lacks the logged time.
  service.control.fail("WorkOrderDetails", { how: "error" });
  await renewCopy({ organizationId, workOrderId });
  expect((await getFetched()).details).toEqual([workOrderId]);
});

test("offline, what has just arrived is shown while the new copy hangs", async () => {
  await refresh();
  const [workOrderId = 0] = await getIds();
  // No answer can arrive before release, so the status seen below comes from what was handed to
  // renewCopy.
  service.control.fail("WorkOrderDetails", { how: "hang" });
  const renewal = renewCopy({ organizationId, workOrderId }, { status: IWorkOrderStatus.Done });
  await vi.waitFor(() =>
    expect(store.getState().offlineData.cachedData[organizationId]?.[workOrderId]).toMatchObject({
      status: "DONE",
    }),
  );
  // The renewal is let go and awaited, so that it doesn't write into the following test.
  service.control.release();
  await renewal;
});

test("a status that the service has told of outlasts an earlier answer, and can be changed offline", async () => {
  await refresh();
  const [workOrderId = 0] = await getIds();
  const getCopy = () => getCachedWorkOrderDetails(organizationId, workOrderId);
  const copy = await getCopy();
  service.control.fail("WorkOrderDetails", { how: "hang" });
  const renewal = renewCopy({ organizationId, workOrderId });
  // The request must be out before the status is added, as its answer has to be the earlier of the
  // two.
  await vi.waitFor(() => expect(getSent("WorkOrderDetails").at(-1)).toEqual({ id: workOrderId }));
  const done = {
    status: IWorkOrderStatus.Done,
    canFillProcedure: false,
    canCreateOwnTime: false,
    updatedAt: "2999-01-01T00:00:00.000Z",
  };
  // The updatedAt in 2999 makes this status later than whatever the hanging request brings.
  if (copy) await addStatusToCopy(organizationId, { ...copy, ...done });
  service.control.release();
  await renewal;
  const latest = await getCopy();
  expect(latest).toMatchObject(done);
  const reopened = latest && mergeWorkOrderForDisplay(latest, { status: IWorkOrderStatus.InProgress });
  // Done had taken both rights away. Reopening gives them back in what is displayed, though the
  // copy itself still says false.
  expect(reopened).toMatchObject({ status: "IN_PROGRESS", canFillProcedure: true, canCreateOwnTime: true });
});

test("a work order that the device had no room for doesn't count as cached", async () => {
  // Just the first write fails; the second refresh finds room again.
  vi.spyOn(offlineFolder, "writeText").mockRejectedValueOnce(new Error("No space left"));
  await refresh();
  expect(getLastSync()).toBeUndefined();
  await refresh();
  // An id in the list isn't enough: its details must be readable too.
  for (const id of await getIds()) expect(await getCachedWorkOrderDetails(organizationId, id)).not.toBeNull();
});

test.each([
  ["a sign-out", () => personalWork.close({ isKept: true })],
  ["a change of the organization", () => setCurrentOrganizationId(organizationId + 1)],
  ["clearing the cache", () => clearCache(organizationId)],
  ["going offline", () => store.dispatch(changeOfflineModeState(true))],
])("asks for a few at a time, and leaves nothing behind after %s", async (_, interrupt) => {
  // Far more than are expected to go out, so that no request gets through before the interruption.
  service.control.fail("WorkOrderDetails", { how: "hang" }, 100);
  const running = refresh();
  // The interruption has to come while a full batch is waiting for its answers.
  await vi.waitFor(() => expect(getSent("WorkOrderDetails")).toHaveLength(CACHED_AT_ONCE));
  await interrupt();
  service.control.release();
  await running;
  // The answers that arrive now must not start the next batch.
  expect(getSent("WorkOrderDetails")).toHaveLength(CACHED_AT_ONCE);
  // Nor may they write anything: what was asked for before the interruption is dropped.
  expect([...files.keys()]).toEqual([]);
  expect(getLastSync()).toBeFalsy();
});

test("once the person has made another choice, nothing more is fetched for the earlier one", async () => {
  await refresh(CACHE_SELECTOR.ASSIGNED_TO_ME);
  // What the narrower choice holds is the measure for the requests after the first batch.
  const own = await getIds();
  await clearCache(organizationId);
  service.control.fail("WorkOrderDetails", { how: "hang" }, CACHED_AT_ONCE);
  service.control.received.requests.length = 0;
  const earlier = refresh();
  await vi.waitFor(() => expect(getSent("WorkOrderDetails")).toHaveLength(CACHED_AT_ONCE));
  // Started while the first batch hangs, so that the earlier update still has work orders left to
  // ask for.
  const later = refresh(CACHE_SELECTOR.ASSIGNED_TO_ME);
  service.control.release();
  await Promise.all([earlier, later]);
  const asked = getSent("WorkOrderDetails").map(({ id }) => id);
  // The first CACHED_AT_ONCE requests belong to the earlier choice. Those after them must all lie
  // in own, which may hold more than was asked for again.
  expect(own).toEqual(expect.arrayContaining(asked.slice(CACHED_AT_ONCE)));
});

test("a burst of pushes for one work order fetches it once", async () => {
  await refresh();
  const [id = 0] = await getIds();
  await withCachedFiles(async () => {});
  service.control.received.requests.length = 0;
  // The calls start together, before any of them can have an answer, and must share one request.
  await Promise.all([1, 2, 3].map(() => fetchAndCacheWorkOrder(organizationId, id)));
  expect(getSent("WorkOrderDetails")).toEqual([{ id }]);
});

test("what is handed to somebody else while it is being fetched doesn't stay on the device", async () => {
  const { createWorkOrder } = await ask(
    `mutation { createWorkOrder(input: { workOrder: { title: "Seal the roof", assigneeIds: [] } }) { workOrder { id } } }`,
  );
  const { id } = createWorkOrder.workOrder;
  const choice = { organizationId, userId, cache: CACHE_SELECTOR.ASSIGNED_TO_ME };
  // The first push names the person and the second nobody. Both are handled at the same time, so
  // the work order is taken away while its fetch is running.
  const pushes = [[{ id: userId }], []].map((assignees) =>
    cachePushedWorkOrder("test", choice, { id, assignees, status: IWorkOrderStatus.Open }),
  );
  await Promise.all(pushes);
  // Without proof that it was fetched, its absence below would say nothing.
  expect(getSent("WorkOrderDetails")).toContainEqual({ id });
  expect(await getIds()).not.toContain(id);

  // Nor does the next work order of a series, as long as no list shows it.
  service.control.received.requests.length = 0;
  const next = { id, assignees: [{ id: userId }], status: IWorkOrderStatus.Open, startDate: "2999-01-01" };
  // It is assigned to the person, but starts far in the future, so the push leads to no request.
  await cachePushedWorkOrder("test", choice, next);
  expect(getSent("WorkOrderDetails")).toEqual([]);
});

/**
 * The address is made from the id, so a test can tell from a download which picture was asked for.
 */
const image = (id: number, fileName: string) => ({
  __typename: "ImageAttachment",
  id,
  fileName,
  resizableUrl: `https://pictures.test/${id}`,
});

test("pictures stay inside their work order's folder whatever their names, and go when it loses them", async () => {
  // Not a picture: it keeps its own address in the copy, where pictures point to files in the
  // folder.
  const manual = { __typename: "FileAttachment", id: 3, originalUrl: "https://files.test/manual.pdf" };
  const assignees = [{ id: 5, img: "https://pictures.test/ann.png?w=1" }];
  async function cache(...attachments: object[]) {
    // Object() returns any, which lets these few fields pass as a whole work order.
    const workOrder: CachedWorkOrder = Object({ id: 7, attachments, assignees, thumbnail: image(1, "a") });
    await cacheWorkOrder(1, { workOrder }, () => true);
    await fetchPictures(1, 7, () => true);
  }
  const folder = getCachedWorkOrderPath(1, 7);
  // The slashes of the name have become underscores, so "../../wo_pending/7/a.jpg" is one file
  // name and no longer a way out of the folder.
  const escaping = `${folder}/image_1_.._.._wo_pending_7_a.jpg`;
  const download = vi.spyOn(offlineFolder, "download");

  await cache(image(1, "../../wo_pending/7/a.jpg"), image(2, "b.jpg"), manual);
  // The test folder keeps the address as the file's content, which also shows the size that was
  // asked for.
  expect(files.get(escaping)).toBe("https://pictures.test/1?w=512&h=512");
  // The thumbnail and the first attachment have the same id under different names, and share one
  // file.
  expect(await getCachedWorkOrderDetails(1, 7)).toMatchObject({
    thumbnail: { resizableUrl: escaping },
    attachments: [{ originalUrl: escaping }, { originalUrl: `${folder}/image_2_b.jpg` }, manual],
  });

  download.mockClear();
  await cache(image(1, "../../wo_pending/7/a.jpg"));
  expect(files.has(`${folder}/image_2_b.jpg`)).toBe(false);
  // Image 1 is still in the folder from the first round, so just the portrait is downloaded.
  expect(download.mock.calls).toEqual([[assignees[0]?.img, `${folder}/assignee_5.png`]]);
});

test("pictures come after all work orders, and an update that takes over goes on with them", async () => {
  await refresh();
  const all = (await getIds()).length;
  await clearCache(organizationId);
  service.control.received.requests.length = 0;
  // The faked setTimeout goes on with real time, and minutes can still be skipped at once below.
  vi.useFakeTimers({ toFake: ["setTimeout"], shouldAdvanceTime: true });
  const answers: (() => void)[] = [];
  const download = vi.spyOn(offlineFolder, "download");
  // A download stays open until its entry in answers is called, which holds the update at its
  // pictures.
  download.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const updates = [refresh()];
  await vi.waitFor(() => expect(answers).not.toEqual([]));
  // All copies are there while the first pictures are still on their way.
  expect(await getCachedWorkOrdersMetadata(organizationId)).toHaveLength(all);
  // Offline, nobody is told that some may be missing.
  expect(getLastSync()).toEqual(expect.any(String));

  // On a slow line, a photo takes minutes.
  vi.advanceTimersByTime(5 * 60_000);
  updates.push(refresh());
  // The second list request shows that the new update has begun although the earlier downloads are
  // still open.
  await vi.waitFor(() => expect(getSent("WorkOrderOfflineCachingQuery")).toHaveLength(2));
  // This covers downloads that start from now on; the open ones need their own answers.
  download.mockResolvedValue();
  for (const answer of answers) answer();
  await Promise.all(updates);
  // One request for each work order in total: the second update found all of them cached.
  expect(getSent("WorkOrderDetails")).toHaveLength(all);
  const paths = download.mock.calls.map(([, path]) => path);
  // No picture was downloaded twice, whichever update asked for it.
  expect(new Set(paths).size).toBe(paths.length);
  download.mockClear();
  await refresh();
  expect(download).not.toHaveBeenCalled();
});

test("a picture whose download broke off is fetched later, unless it has been deleted", async () => {
  const download = vi.spyOn(offlineFolder, "download");
  // A connection that broke says nothing about the picture, so it is tried again. The 404 below
  // means that the picture is gone.
  download.mockRejectedValueOnce(new Error("failed to connect to /192.0.2.1 (port 443) after 10000ms"));
  download.mockRejectedValueOnce(new Error("response has status: 404"));
  await refresh();
  // Failures are handed out in the order of the calls, so the first call is the one whose
  // connection broke.
  const [broken] = download.mock.calls;
  download.mockClear();
  // A missing picture is no reason to fetch its work order again.
  expect((await getFetched()).details).toEqual([]);
  expect(download.mock.calls).toContainEqual(broken);
  download.mockClear();
  await refresh();
  // The broken one has come by now, and the one with the 404 is given up.
  expect(download).not.toHaveBeenCalled();
});

test("a portrait that can't be fetched keeps no photo away, however many work orders have it", async () => {
  await refresh();
  // File names carry the picture's id, as in image_12_, so a photo that the service knows can be
  // attached to a new work order.
  const [photoId] = [...files.keys()].flatMap((path) => /image_(\d+)_/.exec(path)?.[1] ?? []);
  const assigned = `title: "Check a smoke detector", assigneeIds: [${userId}]`;
  // Thirty work orders without a photo share the portrait with the one that has it. If each
  // failure of the portrait counted anew, they could end the downloads before the photo's turn.
  const inputs = [
    ...Array<string>(30).fill(assigned),
    `${assigned}, attachments: [{ fileId: "file-${photoId}" }]`,
  ];
  const creations = inputs.map(
    (input, n) => `n${n}: createWorkOrder(input: { workOrder: { ${input} } }) { success }`,
  );
  await ask(`mutation { ${creations.join(" ")} }`);
  // Only paths of portraits fail; photos succeed.
  const download = vi.spyOn(offlineFolder, "download").mockImplementation(async (_, path) => {
    if (path.includes("assignee_")) throw new Error("response has status: 500");
  });
  await refresh();
  expect(download).toHaveBeenCalledWith(expect.anything(), expect.stringContaining(`image_${photoId}_`));
});

test("a comment's picture that hasn't come yet isn't forgotten when only its work order has changed", async () => {
  const workOrder: CachedWorkOrder = Object({ id: 7 });
  const message = { id: "1", attachment: image(1, "a.jpg") };
  const comments = Object({ comments: { thread: { data: [message] } } });
  // Stores the comments without fetching their picture, which is therefore still missing.
  await cacheWorkOrder(1, { workOrder, comments }, () => true);
  const cached = await getCachedWorkOrderComments(1, 7);
  // The thread goes back as it was read from the copy. The picture has to stay on the list of
  // missing ones on this way too.
  await cacheWorkOrder(1, { workOrder, comments: cached }, () => true);
  await fetchPictures(1, 7, () => true);
  expect(files.has(`${getCachedWorkOrderPath(1, 7)}/image_1_a.jpg`)).toBe(true);
});

test("a photo counts as soon as it has come, and a change of its work order leaves the next one alone", async () => {
  const workOrder: CachedWorkOrder = Object({ id: 7, attachments: [image(1, "a.jpg"), image(2, "b.jpg")] });
  const cache = () => cacheWorkOrder(organizationId, { workOrder }, () => true);
  await cache();
  const downloads: object[] = [];
  // During each download the work order is cached again, so that clearing up its folder meets a
  // file that is only half there.
  vi.spyOn(offlineFolder, "download").mockImplementation(async (url, path) => {
    const missing = (await getCachedWorkOrderMetadata(organizationId, 7))?.missingPictures?.length;
    // The draft belongs to no picture of the work order by its name, and clearing up must spare it
    // all the same.
    const draft = `${path}.draft`;
    files.set(draft, url);
    await cache();
    downloads.push({ missing, isUnharmed: files.has(draft) });
    files.set(path, url);
  });
  await fetchPictures(organizationId, 7, () => true);
  // The count falls from 2 to 1 between the downloads, so the first photo was noted before the
  // second began. If the app stopped there, one photo would be left to fetch.
  expect(downloads).toEqual([
    { missing: 2, isUnharmed: true },
    { missing: 1, isUnharmed: true },
  ]);
});

test("a failed update doesn't wait for photos that take long, nor end them", async () => {
  const answers: (() => void)[] = [];
  const download = vi.spyOn(offlineFolder, "download");
  download.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  service.control.fail("WorkOrderDetails", { how: "error" });
  // No download has been answered yet, so this line would hang if the failed update waited for its
  // photos.
  expect(await refresh()).toBe(false);
  await vi.waitFor(() => expect(answers).not.toEqual([]));
  download.mockResolvedValue();
  for (const answer of answers) answer();
  // The update is already over, so the metadata has to be polled to see the photos arrive.
  await vi.waitFor(async () => {
    const copies = await getCachedWorkOrdersMetadata(organizationId);
    expect(copies.filter(({ missingPictures = [] }) => missingPictures.length > 0)).toEqual([]);
  });
});

test("comments that are missing are asked for again", async () => {
  await refresh();
  const all = await Promise.all((await getIds()).map((id) => getCachedWorkOrderDetails(organizationId, id)));
  // A work order without messages would have no comments to miss.
  const workOrder = all.find((one) => one?.lastMessageSentAt);
  // Null stores the copy as one without its thread, though nothing has changed on the service.
  if (workOrder) await cacheWorkOrder(organizationId, { workOrder, comments: null }, () => true);
  expect((await getFetched()).comments).toEqual([workOrder?.id]);
});

test("a copy of an earlier version is missing none of the lists that screens show", async () => {
  await offlineFolder.makeFolder(getCachedWorkOrderPath(1, 7));
  // Written straight into the folder, without cacheWorkOrder. The file has no customFieldValues,
  // so the empty list must be added when the copy is read.
  files.set(`${getCachedWorkOrderPath(1, 7)}/work_order.json`, '{"id":7,"tags":[{"id":1}]}');
  expect(await getCachedWorkOrderDetails(1, 7)).toMatchObject({ tags: [{ id: 1 }], customFieldValues: [] });
});
