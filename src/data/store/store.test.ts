import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { STOPWATCH_INITIAL_STATE } from "#/data/store/stopwatch";

const report = vi.hoisted(() => vi.fn<(error: unknown, context?: object) => void>());
vi.mock("#/outside/logger", () => ({ logger: { error: report } }));

/** The store as a new start of the app restores it. */
async function start() {
  vi.resetModules();
  const { store, persistor } = await import("#/data/store/store");
  await vi.waitFor(() => expect(persistor.getState().bootstrapped).toBe(true));
  return { store, persistor };
}

/** What lies on the device, as redux-persist writes it: JSON texts in a JSON record. */
const getStored = () => localStorage.getItem("root") ?? "";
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

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

test("drafts outlive a restart, until signing out", async () => {
  const { store } = await start();
  const { workOrderForm } = await import("#/data/store/workOrderForm");
  const { updateSettingsOrganizationsUnreads } = await import("#/data/store/settings");
  store.dispatch(workOrderForm.update({ id: "new", form: () => ({ title: "Pump" }) }));
  store.dispatch(workOrderForm.update({ id: "new", form: () => ({ description: "It leaks" }) }));
  store.dispatch(updateSettingsOrganizationsUnreads({ unreadConversationsCount: 4 }));
  const { updateIsSyncing, updateSyncingWorkOrder } = await import("#/data/store/offlineSyncing");
  const workOrder = { step: "ERRORED" as const, error: "No connection" };
  store.dispatch(updateIsSyncing({ organizationId: 1, isSyncing: true }));
  store.dispatch(updateSyncingWorkOrder({ organizationId: 1, workOrderId: 7, workOrder }));
  await vi.waitFor(() => expect(getStored()).toContain("It leaks"));
  await vi.waitFor(() => expect(getStored()).toContain("No connection"));

  const next = await start();
  expect(next.store.getState().workOrderForm).toEqual({ new: { title: "Pump", description: "It leaks" } });
  expect(next.store.getState().settings.unreadConversationsCount).toBe(0);
  expect(next.store.getState().offlineSyncing).toEqual({
    syncData: { 1: { 7: workOrder } },
    syncingMeta: {},
    attachmentData: {},
  });

  next.store.dispatch(workOrderForm.update({ id: "new", form: { title: "Just before signing out" } }));
  await next.persistor.purge();
  await vi.runAllTimersAsync();
  expect(next.store.getState().workOrderForm).toEqual({});
  expect(getStored()).not.toMatch(/leaks|signing out/);
});

test("takes over what the first versions stored", async () => {
  const stopwatch = { ...STOPWATCH_INITIAL_STATE, workOrderTimeForm: { workOrderId: 42, type: "WORK" } };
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
  expect(report).toHaveBeenCalledExactlyOnceWith(expect.anything(), { from: "migration:2:teams" });
  expect(store.getState().stopwatch).toEqual({ 42: stopwatch });
  expect(store.getState().onboarding).toEqual({ shouldShowFeaturesSheet: true });
  expect(store.getState().workOrderList.workOrderListFilters).toEqual({
    default: {},
    1: { asset: ["none"], priority: ["NONE"], status: [], workOrderType: ["PROACTIVE"], dueDate: ["TODAY"] },
    3: { priority: ["HIGH", "NONE"], status: ["DONE"], workOrderType: ["REACTIVE"], tag: [5] },
  });
});
