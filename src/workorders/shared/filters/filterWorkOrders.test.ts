/*
 * Runs filterWorkOrders over a small list of work orders and compares the numbers of those that
 * remain. Each case pairs a typed text with stored filters, under a clock that stands still, so
 * the due dates keep their distance from today. The expected numbers are in the order of the list,
 * which filtering keeps.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { StoredWorkOrderFilters } from "#/data/store/workOrderList";
import { filterWorkOrders } from "#/workorders/shared/filters/filterWorkOrders";

// Months count from zero, so this is 4 March at 15:00.
beforeAll(() => void vi.useFakeTimers({ now: new Date(2026, 2, 4, 15) }));
afterAll(() => void vi.useRealTimers());

/**
 * Noon is already past at the faked time, yet a work order due on the 4th must count as due today
 * and not as overdue, because the full day is meant.
 */
const dueOn = (day: number) => ({ date: new Date(2026, 2, day, 12).toISOString(), isFullDay: true });
/**
 * Spread first in each work order, so that its own fields replace these.
 */
const none = { status: "OPEN", priority: "NONE", assignees: [], teams: [], tags: [], vendors: [] };

/**
 * Number 12 has no requester, so its creator 3 counts; number 120 has requester 3, who comes
 * before its creator 4. Number 4 has no list of tags at all, which differs from the empty list of
 * number 31: unknown tags pass the tag filters.
 */
const workOrders = [
  {
    ...none,
    title: "Water pump station",
    seqId: 12,
    priority: "HIGH",
    dueDate: dueOn(3),
    asset: { id: 1 },
    creator: { id: 3 },
    assignees: [{ id: 3 }],
    teams: [{ id: 2 }],
    tags: [{ id: 5 }],
  },
  {
    ...none,
    title: "Lift",
    seqId: 120,
    status: "ON_HOLD",
    dueDate: dueOn(4),
    recurrence: { id: 1 },
    requester: { id: 3 },
    creator: { id: 4 },
    teams: [{ id: 7 }],
    assignees: [{ id: 5 }],
    tags: [{ id: 5 }, { id: 6 }],
  },
  { ...none, title: "Vérifier the roof", seqId: 31, dueDate: dueOn(11), vendors: [{ id: 8 }] },
  { ...none, title: "Door 12b", seqId: 4, tags: undefined },
  { ...none, title: "Water pump, deleted", seqId: 12, archivedAt: "2026-03-01T00:00:00.000Z" },
];

/**
 * "#12" is matched as the beginning of a number and so finds 120 too, while "12b" isn't read as a
 * number, since no word boundary follows its digits. Seven days from 4 March reach the end of 11
 * March, which lets in number 31.
 */
const cases: [name: string, query: string, filters: StoredWorkOrderFilters, seqIds: number[]][] = [
  ["everything but the deleted ones", "", {}, [12, 120, 31, 4]],
  ["a word with the blank that keyboards put after it", "PUMP ", {}, [12]],
  ["a word without its accents", "verif", {}, [31]],
  ["a number by its beginning", "#12", {}, [12, 120]],
  ["digits within a word", "12b", {}, [4]],
  ["a stored text", "", { title: "roof" }, [31]],
  ["the typed text, not the stored one", "lift", { title: "roof" }, [120]],
  ["a kind that lets everything through", "", { asset: ["all"] }, [12, 120, 31, 4]],
  ["an id that was stored as a text", "", { asset: ["1"] }, [12]],
  ["those without an asset", "", { asset: ["none"] }, [120, 31, 4]],
  ["statuses", "", { status: ["ON_HOLD", "DONE"] }, [120]],
  ["a priority", "", { priority: ["HIGH"] }, [12]],
  ["who asked for it, else who made it", "", { requesters: [3] }, [12, 120]],
  ["a category, and those whose categories aren't known", "", { tag: [6] }, [120, 4]],
  ["all but an excluded category", "", { notTag: [6] }, [12, 31, 4]],
  ["those with any category", "", { notTag: ["none"] }, [12, 120, 4]],
  ["repeating ones", "", { workOrderType: ["PROACTIVE"] }, [120]],
  ["a vendor", "", { vendor: [8] }, [31]],
  ["a team", "", { team: [7] }, [120]],
  ["a team or a person", "", { team: [7], assignee: [3] }, [12, 120]],
  ["neither a team nor a person", "", { team: ["none"], assignee: ["none"] }, [31, 4]],
  ["overdue ones", "", { dueDate: ["overdue"] }, [12]],
  ["today", "", { dueDate: ["today"] }, [120]],
  ["seven days from today", "", { dueDate: ["seven-days"] }, [120, 31]],
  ["this month", "", { dueDate: ["month"] }, [12, 120, 31]],
  ["no due date", "", { dueDate: ["no-due-date"] }, [4]],
  ["nothing for an unknown preset", "", { dueDate: ["someday"] }, []],
];

// The time is read within the test, after the clock was faked; in the table above it would still
// be the real one.
test.each(cases)("finds on the device: %s", (_name, query, filters, seqIds) => {
  expect(
    filterWorkOrders(workOrders, query, filters && { filters, now: new Date() }).map(({ seqId }) => seqId),
  ).toEqual(seqIds);
});
