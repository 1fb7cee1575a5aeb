import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { apiFetch } from "#/data/rest/apiFetch";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { setAuthToken } from "#/data/storage/sessionValues";
import {
  resetStopwatch,
  resumeStopwatch,
  setInitialStopwatchState,
  updateStopwatchState,
} from "#/data/store/stopwatch";
import { store } from "#/data/store/store";
import { type TimeAttempt, workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { service, setUpDevice, userId } from "#/offline/deviceForTests";
import { logTime } from "#/workorders/shared/time/logTime";
import { logStopwatch } from "#/workorders/shared/time/stopwatch/logStopwatch";

vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));
setUpDevice();

const OTHER_ORGANIZATION = 2;
const type = IWorkOrderTimeType.Work;

async function askIn(organizationId: number, query: string) {
  const { data } = Object(
    await service.control.act({ email: service.people.admin, organizationId }, { query }),
  );
  return data;
}

async function createWorkOrder(organizationId: number): Promise<number> {
  const { createWorkOrder } = await askIn(
    organizationId,
    'mutation { createWorkOrder(input: { workOrder: { title: "Pump", description: "It leaks" } }) { workOrder { id } } }',
  );
  return createWorkOrder.workOrder.id;
}

const getTimes = async (organizationId: number, id: number) =>
  (
    await askIn(
      organizationId,
      `{ workOrder(id: ${id}) { timeInfo { trackedTimes { data { id duration type description { text } } } } } }`,
    )
  ).workOrder.timeInfo.trackedTimes.data;

/** The answer to this operation, and to all after it until the connection comes back. */
function loseAnswers(operation: string) {
  const send = fetch;
  let isLost = false;
  const spy = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    const answer = await send(url, request);
    isLost ||= String(request?.body).includes(operation);
    if (!isLost) return answer;
    throw new TypeError("Failed to fetch");
  });
  return () => spy.mockRestore();
}

afterEach(() => void vi.useRealTimers());

beforeEach(async () => {
  const data = { credential: service.people.admin, code: service.code };
  await setAuthToken((await apiFetch<AuthResponse>("code/verify", { method: "POST", data })).token.key);
});

test("typed time whose answer was lost is logged once, as it was corrected since", async () => {
  const organizationId = getCurrentOrganizationId() ?? 0;
  const workOrderId = await createWorkOrder(organizationId);
  const draft: { attempt?: TimeAttempt } = {};
  const log = (duration: number) =>
    logTime(
      { workOrderId, userId, type, duration, ...draft },
      { from: "test", onSend: (attempt) => (draft.attempt = attempt) },
    );
  for (const [operation, duration] of [
    ["CreateWorkOrderTime", 3600],
    ["EditWorkOrderTime", 5400],
  ] as const) {
    const reconnect = loseAnswers(operation);
    expect(await log(duration)).toMatchObject({ success: false, isUnanswered: true });
    reconnect();
  }
  expect((await log(5400)).success).toBe(true);
  expect(await getTimes(organizationId, workOrderId)).toMatchObject([{ duration: 5400 }]);
});

test("a stopwatch is logged once in its own organization, though another is open, as its category was changed since", async () => {
  const workOrderId = await createWorkOrder(OTHER_ORGANIZATION);
  const start = () =>
    store.dispatch(
      setInitialStopwatchState({
        workOrderTimeForm: { workOrderId, type },
        baseTime: 600_000,
        organizationId: OTHER_ORGANIZATION,
      }),
    );
  start();
  const reconnect = loseAnswers("CreateWorkOrderTime");
  expect(await logStopwatch(workOrderId, "test")).toBe(false);
  reconnect();
  store.dispatch(resumeStopwatch({ workOrderId }));
  vi.setSystemTime(Date.now() + 300_000);
  service.control.fail("CreateWorkOrderTime", { how: "refuse" });
  expect(await logStopwatch(workOrderId, "test")).toBe(false);
  const change = { type: IWorkOrderTimeType.Other, description: "Waiting" };
  store.dispatch(updateStopwatchState({ workOrderId, workOrderTimeForm: change }));
  // The next stopwatch mustn't be offered what was being written about this one.
  const id = `${workOrderId}-stopwatch`;
  store.dispatch(workOrderTimeForm.update({ id, form: { description: "Waiting for" } }));
  expect(await logStopwatch(workOrderId, "test")).toBe(true);
  expect(store.getState()).toMatchObject({ stopwatch: {}, workOrderTimeForm: {} });
  expect(await getTimes(OTHER_ORGANIZATION, workOrderId)).toMatchObject([
    { duration: 300, type: "OTHER", description: { text: "Waiting" } },
    { duration: 600, type: "OTHER", description: { text: "Waiting" } },
  ]);
});

test("what the office corrects of a stopwatch's time after a lost answer stands, and only what was counted since is added", async () => {
  const workOrderId = await createWorkOrder(OTHER_ORGANIZATION);
  const form = { workOrderId, type };
  const state = { workOrderTimeForm: form, baseTime: 600_000, organizationId: OTHER_ORGANIZATION };
  store.dispatch(setInitialStopwatchState(state));
  for (const duration of [60, 120]) {
    const reconnect = loseAnswers("CreateWorkOrderTime");
    expect(await logStopwatch(workOrderId, "test")).toBe(false);
    reconnect();
    const [{ id }] = await getTimes(OTHER_ORGANIZATION, workOrderId);
    await askIn(
      OTHER_ORGANIZATION,
      `mutation { editWorkOrderTime(input: { workOrderTimeId: ${id}, workOrderTime: { duration: ${duration}, type: OTHER } }) { success } }`,
    );
    store.dispatch(resumeStopwatch({ workOrderId }));
    vi.setSystemTime(Date.now() + 300_000);
  }
  expect(await logStopwatch(workOrderId, "test")).toBe(true);
  expect(await getTimes(OTHER_ORGANIZATION, workOrderId)).toMatchObject([
    { duration: 300, type: "WORK" },
    { duration: 120, type: "OTHER" },
    { duration: 60, type: "OTHER" },
  ]);
});

test.each([
  ["is resumed", resumeStopwatch],
  ["makes way for another", resetStopwatch],
])(
  "a stopwatch that %s offline while its time still hangs keeps what is counted from then on",
  async (_, go) => {
    const workOrderId = await createWorkOrder(OTHER_ORGANIZATION);
    const state = { workOrderTimeForm: { workOrderId, type }, organizationId: OTHER_ORGANIZATION };
    store.dispatch(setInitialStopwatchState({ ...state, baseTime: 600_000 }));
    const logging = logStopwatch(workOrderId, "test");
    vi.setSystemTime(Date.now() + 60_000);
    store.dispatch(go({ workOrderId }));
    if (go === resetStopwatch) store.dispatch(setInitialStopwatchState({ ...state, baseTime: 0 }));
    // Otherwise "Done" would go ahead.
    expect(await logging).toBe(false);
    vi.setSystemTime(Date.now() + 300_000);
    expect(await logStopwatch(workOrderId, "test")).toBe(true);
    expect(await getTimes(OTHER_ORGANIZATION, workOrderId)).toMatchObject([
      { duration: 300 },
      { duration: 600 },
    ]);
  },
);
