/*
 * Exercises the form slices, the message queue, the stopwatch and the work-order list through
 * their reducers, without a store. Each state is passed by hand into the next call, so the order
 * of the actions is part of what is tested. The clock is faked for all tests because the
 * stopwatch's expected numbers depend on it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import { createFormSlice, hasUnsavedDraft } from "#/data/store/createFormSlice";
import {
  migratePendingMessages,
  pendingMessagesV2,
  removePendingMessages,
  upsertPendingMessage,
} from "#/data/store/pendingMessages";
import {
  resumeStopwatch,
  setInitialStopwatchState,
  stopStopwatch,
  stopwatch,
  updateStopwatchState,
} from "#/data/store/stopwatch";
import {
  updateWorkOrderListQuery,
  updateWorkOrderListSortBy,
  updateWorkOrderListView,
  workOrderList,
  WorkOrderSortType,
} from "#/data/store/workOrderList";

// The clock stands at 1000 and moves only when a test advances it.
beforeEach(() => vi.useFakeTimers({ now: 1000 }));
afterEach(() => vi.useRealTimers());

const start = { type: "start" };

test("an update changes only the fields that it names, and null removes the draft", () => {
  const { reducer, update } = createFormSlice<{ title: string; parts: number[] }>("form", "Form");
  let drafts = reducer(undefined, update({ id: 1, form: { title: "Pump", parts: [1, 2] } }));
  // A function gets the current draft and returns just the changes. Parts may be absent from a
  // draft, hence the default.
  drafts = reducer(drafts, update({ id: 1, form: ({ parts = [] }) => ({ parts: parts.slice(1) }) }));
  expect(drafts).toEqual({ 1: { title: "Pump", parts: [2] } });
  expect(reducer(drafts, update({ id: 1, form: () => null }))).toEqual({});
});

test("what is picked again counts as it was before, but not a procedure that was edited", () => {
  const { reducer, update } = createFormSlice("form", "Form");
  const base = { location: { id: 3, name: "Hall" }, inputForm: { id: 3, title: "Check" } };
  // Both picks have the same id as in the base but differ in content: the location gains a parent,
  // the procedure another title. Only the location goes back to the base's object.
  const picked = { location: { id: 3, name: "Hall", parent: null }, inputForm: { id: 3, title: "Checks" } };
  const drafts = reducer(undefined, update({ id: 1, form: { base } }));
  expect(reducer(drafts, update({ id: 1, form: picked }))[1]).toEqual({
    base,
    location: base.location,
    inputForm: picked.inputForm,
  });
});

test.each([
  ["a sheet that was emptied after its saving", { reason: "", files: [] }, false],
  ["the 0 that a number field makes of nothing", { quantity: "0" }, false],
  ["a text that was changed back", { name: "Pump", base: { name: "Pump" } }, false],
  ["a text that was cleared", { name: "", base: { name: "Pump" } }, true],
  ["a text that was typed", { reason: "Lent" }, true],
])("whether a sign-out loses %s", (_, draft, isLost) => {
  const { name } = createFormSlice("typed", "Typed");
  // An empty text alone is no loss, but it is one where the base held "Pump".
  expect(hasUnsavedDraft({ form: {}, [name]: { 1: draft } })).toBe(isLost);
});

test("messages wait in the order in which they were written", () => {
  const thread = { organizationId: 1, parentId: "WORK_ORDER7" };
  const write = (localId: string, text: string) =>
    upsertPendingMessage({
      ...thread,
      message: { localId, content: text, createdAt: "", status: "PRISTINE" },
    });
  // The second "a" replaces the first in its place instead of joining the end, so it still comes
  // before "b".
  const actions = [write("a", "One"), write("b", "Two"), write("a", "One, mended")];
  const queue = actions.reduce(pendingMessagesV2, undefined) ?? {};
  expect(queue[1]?.WORK_ORDER7?.map(({ content }) => content)).toEqual(["One, mended", "Two"]);
  // The emptied thread disappears, while its organization keeps an empty record.
  expect(pendingMessagesV2(queue, removePendingMessages({ ...thread, localIds: ["a", "b"] }))).toEqual({
    1: {},
  });
  const older = migratePendingMessages({
    ...thread,
    messages: [{ localId: "c", createdAt: "", status: "SENDING" }],
  });
  // The migrated message goes ahead of the newer ones, and its interrupted SENDING becomes
  // PRISTINE so that it is sent again.
  expect(pendingMessagesV2(queue, older)[1]?.WORK_ORDER7).toMatchObject([
    { localId: "c", status: "PRISTINE" },
    { localId: "a" },
    { localId: "b" },
  ]);
});

test("a stopwatch adds up its runs, without the time between them", () => {
  const workOrderTimeForm = { workOrderId: 7, type: IWorkOrderTimeType.Work };
  let state = stopwatch(undefined, setInitialStopwatchState({ workOrderTimeForm, baseTime: 500 }));
  vi.advanceTimersByTime(2000);
  state = stopwatch(state, stopStopwatch({ workOrderId: 7 }));
  vi.advanceTimersByTime(2000);
  const stopped = stopwatch(state, stopStopwatch({ workOrderId: 7 }));
  // The run lasted from 1000 to 3000, so 500 + 2000 = 2500. The second stop, at 5000, adds
  // nothing.
  expect(stopped[7]).toMatchObject({ baseTime: 2500, startedAt: 1000, stoppedAt: 1000 });

  state = stopwatch(stopped, resumeStopwatch({ workOrderId: 7 }));
  // The new run starts at 5000, and the pause isn't added to the base time. The start time remains
  // that of the first run.
  expect(state[7]).toMatchObject({ baseTime: 2500, startedAt: 5000, stoppedAt: 0, startTime: 1000 });
  vi.advanceTimersByTime(2000);
  // Resuming at 7000 what already runs must not move its start, or the 2000 since 5000 would be
  // lost.
  expect(stopwatch(state, resumeStopwatch({ workOrderId: 7 }))).toEqual(state);
  const update = { workOrderId: 8, workOrderTimeForm: { description: "Nothing runs here" } };
  // Work order 8 has no stopwatch, so the very same state object comes back.
  expect(stopwatch(state, updateStopwatchState(update))).toBe(state);
});

test("the list's preferences hold only what differs from the defaults", () => {
  const chosen = [
    updateWorkOrderListSortBy({ sortBy: WorkOrderSortType.DueAsc }),
    updateWorkOrderListView("CALENDAR"),
    updateWorkOrderListQuery("  pump "),
  ].reduce(workOrderList, workOrderList(undefined, start));
  // Spaces before the query are dropped but the one after it stays.
  expect(chosen).toMatchObject({ sortBy: 2, view: "CALENDAR", query: "pump " });

  const back = [
    updateWorkOrderListSortBy({ sortBy: WorkOrderSortType.PriorityDesc }),
    updateWorkOrderListView("LIST_TO_DO"),
    updateWorkOrderListQuery(""),
  ].reduce(workOrderList, chosen);
  // Sorting and view are no longer held once they equal the defaults, whereas the query stays as
  // an empty text.
  expect(back).toEqual({ workOrderListFilters: { default: {} }, query: "" });
});
