/*
 * Checks, against the real store modules and `localStorage`, what of the state comes back after a
 * restart. Each `start()` loads the modules afresh and waits for the restore, so only the device
 * carries anything from one start to the next. Tests therefore flush before they start again, and
 * import slices after `start()` to get the instances that belong to the running store. State from
 * earlier versions is put under `root`, from where the start moves it to the key of person 17.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { STOPWATCH_INITIAL_STATE } from "#/data/store/stopwatch";

/**
 * `vi.mock` is moved above the imports, so the mock that its factory uses has to be hoisted too.
 */
const report = vi.hoisted(() => vi.fn<(error: unknown, context?: object) => void>());
vi.mock("#/outside/logger", () => ({ logger: { error: report } }));

const tellNothingIsSaved = vi.fn<() => void>();

/** The store as a new start of the app restores it. Its state can't be read the first so many times. */
async function start({ failures = 0 } = {}) {
  // Without this the second start would get the same store, with its person and its texts still in
  // memory.
  vi.resetModules();
  const { keyValueStore } = await import("#/platform/storage/keyValueStore");
  const { getItem } = keyValueStore;
  let left = failures;
  keyValueStore.getItem = async (key) => {
    // Only the state of person 17 fails to be read. One read makes three tries: 1 failure is made
    // good by the second try, 9 exhaust them all.
    if (key === "root:17" && left-- > 0) throw new Error("The database is locked.");
    return getItem(key);
  };
  const { setAppActions } = await import("#/data/appActions");
  // Importing the store sets off the restore, so what it may call has to be in place before.
  setAppActions({ tellNothingIsSaved });
  const { store, persistor } = await import("#/data/store/store");
  // A change made earlier would be replaced by the restored slices.
  await persistor.restored;
  return { store, persistor };
}

const getStored = () => JSON.stringify(localStorage);
/** As earlier versions did: JSON texts in a JSON record. */
const setStored = (slices: Record<string, unknown>, version: number) =>
  localStorage.setItem(
    "root",
    JSON.stringify(
      Object.fromEntries(
        Object.entries({ ...slices, _persist: { version, rehydrated: true } }).map(([key, value]) => [
          key,
          JSON.stringify(value),
        ]),
      ),
    ),
  );

const setPerson = (id: number) => localStorage.setItem("authUser", JSON.stringify({ user: { id } }));

beforeEach(() => {
  // The two mocks are shared by all tests, and some tests count their calls exactly.
  vi.clearAllMocks();
  localStorage.clear();
  setPerson(17);
});
// Takes the spy on `setItem` away even if its test fails before doing so itself.
afterEach(() => void vi.restoreAllMocks());

test("drafts outlive a restart, until signing out", async () => {
  const { store, persistor } = await start();
  const { workOrderForm } = await import("#/data/store/workOrderForm");
  const { updateSettingsOrganizationsUnreads } = await import("#/data/store/settings");
  store.dispatch(workOrderForm.update({ id: "new", form: () => ({ title: "Pump" }) }));
  store.dispatch(workOrderForm.update({ id: "new", form: () => ({ description: "It leaks" }) }));
  // `settings` isn't written with the rest, so the count is back at 0 after the restart.
  store.dispatch(updateSettingsOrganizationsUnreads({ unreadConversationsCount: 4 }));
  const { updateIsSyncing, updateSyncingWorkOrder } = await import("#/data/store/offlineSyncing");
  const workOrder = { step: "ERRORED" as const, error: "No connection" };
  store.dispatch(updateIsSyncing({ organizationId: 1, isSyncing: true }));
  store.dispatch(updateSyncingWorkOrder({ organizationId: 1, workOrderId: 7, workOrder }));
  await persistor.flush();

  const next = await start();
  expect(next.store.getState().workOrderForm).toEqual({ new: { title: "Pump", description: "It leaks" } });
  expect(next.store.getState().settings.unreadConversationsCount).toBe(0);
  expect(next.store.getState().offlineSyncing).toEqual({
    syncData: { 1: { 7: workOrder } },
    syncingMeta: {},
    attachmentData: {},
  });

  // This starts a write that `forget` has to wait for before it deletes; otherwise the text could
  // land on the device after the deletion.
  next.store.dispatch(workOrderForm.update({ id: "new", form: { title: "Just before signing out" } }));
  await next.persistor.forget();
  // `forget` clears only the device. The drafts leave the store here.
  await next.persistor.open(null);
  expect(next.store.getState().workOrderForm).toEqual({});
  expect(getStored()).not.toMatch(/leaks|signing out/);
});

test("a full device says so once, and nothing is lost while the app runs", async () => {
  const { store, persistor } = await start();
  const { workOrderForm } = await import("#/data/store/workOrderForm");
  const write = async (title: string) => {
    store.dispatch(workOrderForm.update({ id: "new", form: { title } }));
    await persistor.flush();
  };
  const { keyValueStore } = await import("#/platform/storage/keyValueStore");
  const full = vi.spyOn(keyValueStore, "setItem").mockRejectedValue(new Error("The disk is full."));
  await write("Pump");
  await write("Pump 2");
  // Counted before person 18 comes in, since a failed write under another key is told separately.
  expect(tellNothingIsSaved).toHaveBeenCalledTimes(1);
  await persistor.open(18);
  expect(store.getState().workOrderForm).toEqual({});
  full.mockRestore();
  // The device never got "Pump 2". It comes from the text that was kept in memory when the write
  // failed.
  await persistor.open(17);
  await persistor.flush();
  // A new start has no such memory, so the title must have reached the device by now.
  expect((await start()).store.getState().workOrderForm).toEqual({ new: { title: "Pump 2" } });
});

test("what can't be read at a start is read again, and never written over", async () => {
  const { store, persistor } = await start();
  const { workOrderForm } = await import("#/data/store/workOrderForm");
  store.dispatch(workOrderForm.update({ id: "new", form: { title: "Pump" } }));
  await persistor.flush();

  const later = await start({ failures: 1 });
  expect(later.store.getState().workOrderForm).toEqual({ new: { title: "Pump" } });

  const unread = await start({ failures: 9 });
  unread.store.dispatch(workOrderForm.update({ id: "new", form: { title: "Hoist" } }));
  await unread.persistor.flush();
  // The key is marked as unread, so every write to it is refused, but only the first refusal is
  // told.
  expect(tellNothingIsSaved).toHaveBeenCalledExactlyOnceWith("unread");
  expect((await start()).store.getState().workOrderForm).toEqual({ new: { title: "Pump" } });
});

test("the app also starts where nothing can be made of what was stored", async () => {
  // The text is valid JSON of the current version, so no migration runs; the null message is what
  // can't be restored.
  setStored({ pendingMessagesV2: { 7: { WORK_ORDER1: null } } }, 2);
  const { store, persistor } = await start();
  expect(report).toHaveBeenCalledExactlyOnceWith(expect.anything(), { from: "Store::readState" });
  expect(store.getState().pendingMessagesV2).toEqual({});
  // The person is still set, so what they enter from here on is kept.
  expect(persistor.getPersonId()).toBe(17);
});

test("gives what was stored without an organization to the stored one", async () => {
  localStorage.setItem("ORGANIZATION_ID", "7");
  const drafts = { new: { title: "Pump" }, 42: { title: "Hoist" } };
  const permissions = { organizationId: 3, value: {} };
  // Version 2 skips the migrations, yet the organization is filled in: that happens at every read.
  // "new" becomes "new-in-7", while 42 and the permissions of organization 3 stay as they are.
  setStored({ workOrderForm: drafts, contextCache: { flags: { offlineMode: null }, permissions } }, 2);
  const { store } = await start();
  expect(store.getState().workOrderForm).toEqual({ "new-in-7": drafts.new, 42: drafts[42] });
  expect(store.getState().contextCache).toEqual({
    flags: { organizationId: 7, value: { offlineMode: null } },
    permissions,
  });
});

test("offers time and costs that an earlier version couldn't save to whoever entered them", async () => {
  const [time, cost] = [{ hours: "2" }, { cost: "12" }];
  setStored(
    { workOrderTimeForm: { 42: time, "42-edit-5": time }, workOrderExpenditureForm: { 42: cost } },
    2,
  );
  const { workOrderTimeForm, workOrderExpenditureForm } = (await start()).store.getState();
  // A plain 42 gets the id of the signed-in person, 17; the key of an edit is left alone.
  expect(workOrderTimeForm).toEqual({ "42-17": time, "42-edit-5": time });
  expect(workOrderExpenditureForm).toEqual({ "42-17": cost });
});

test("takes over what the first versions stored", async () => {
  // One stopwatch for the whole app, which ends up under 42, the work order in its form.
  const stopwatch = { ...STOPWATCH_INITIAL_STATE, workOrderTimeForm: { workOrderId: 42, type: "WORK" } };
  // An empty list of assets or priorities turns into "none", an empty list of statuses stays
  // empty, and organization 2 gets no entry. The damaged `teams` costs organization 3 that one
  // filter, not the others.
  const organizationFilters = {
    1: { assets: [], priorities: [], statuses: [], types: "PROACTIVE", dueDate: "TODAY", nonsense: 1 },
    2: {},
    3: { priorities: ["HIGH", "NONE"], statuses: ["DONE"], types: "REACTIVE", tags: [5], teams: "damaged" },
  };
  setStored(
    { stopwatch, workOrderList: { organizationFilters }, onboarding: { shouldShowFeaturesSheet: true } },
    0,
  );

  const { store } = await start();
  // The shared text is removed only once the person's own key holds it.
  expect(localStorage.getItem("root")).toBeNull();
  expect(report).toHaveBeenCalledExactlyOnceWith(expect.anything(), { from: "migration:2:teams" });
  expect(store.getState().stopwatch).toEqual({ 42: stopwatch });
  expect(store.getState().onboarding).toEqual({ shouldShowFeaturesSheet: true });
  expect(store.getState().workOrderList.workOrderListFilters).toEqual({
    default: {},
    1: { asset: ["none"], priority: ["NONE"], status: [], workOrderType: ["PROACTIVE"], dueDate: ["TODAY"] },
    3: { priority: ["HIGH", "NONE"], status: ["DONE"], workOrderType: ["REACTIVE"], tag: [5] },
  });
});
