/*
 * Checks how filters change form between storage, the filter screen and the service's query. The
 * tables cover the query for given filters and the selection after a tap; the single tests cover
 * the way to the screen and back, the short summaries, the conditions over trees and the reading
 * of saved filters. The clock stands still, so that intervals can be compared as exact texts.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { chooseOption } from "#/workorders/shared/filters/chooseOption";
import { convertFiltersToGraphQLFilters } from "#/workorders/shared/filters/convertFiltersToGraphQLFilters";
import {
  defaultFilters,
  getFiltersFromSelectedOptions,
  getSelectedFiltersFromProps,
} from "#/workorders/shared/filters/filterSelections";
import {
  areNodesSimple,
  getNodesFromSelection,
  getSelectionFromNodes,
} from "#/workorders/shared/filters/nodeSelections";
import { parseSavedFilters } from "#/workorders/shared/filters/saved/parseSavedFilters";
import { summarizeOptions } from "#/workorders/shared/filters/summaries";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

// The afternoon of 1 March: a bound that wasn't moved to the start or the end of a day would
// differ from the expected texts.
beforeAll(() => void vi.useFakeTimers({ now: new Date(2026, 2, 1, 15) }));
afterAll(() => void vi.useRealTimers());

/**
 * Built from local parts, as date-fns counts days in local time too, so the expected bounds hold
 * in whatever time zone the tests run.
 */
const start = (day: number) => new Date(2026, 2, day).toISOString();
const end = (day: number) => new Date(2026, 2, day, 23, 59, 59, 999).toISOString();

/**
 * Each row holds the stored filters, the expected query and, where it matters, the typed text. Ids
 * stored as texts become numbers, so ["7", 8] gives [7, 8], while the label "2024" stays a text. A
 * status that the enumeration lacks is dropped.
 */
const queries: [filters: WorkOrderListFilters, query: object, searchQuery?: string][] = [
  [{}, {}],
  [{ asset: ["all"], location: [] }, {}],
  [
    { asset: ["none"], part: ["7", 8] },
    { assets: [], parts: [7, 8] },
  ],
  [
    { tagLabel: ["2024"], status: ["OPEN", "LOST"] },
    { tagLabels: ["2024"], statuses: ["OPEN"] },
  ],
  [{ notTag: ["none"] }, { not: { tags: [] } }],
  [{ notTag: [3] }, { not: { tags: [3] } }],
  [{ formFlagsFails: ["none"] }, { formFlagsFails: "NO_FAILS_NO_FLAGS" }],
  [{ formFlagsFails: ["FLAGS_ONLY"] }, { formFlagsFails: "FLAGS_ONLY" }],
  [{ formFlagsFails: ["SOME"] }, {}],
  [{ dueDate: ["seven-days"] }, { dueDateInterval: [start(1), end(8)] }],
  [{ dueDate: ["no-due-date"] }, { hasDueDate: false }],
  [{ customFields: { a: { date: "no-date" } } }, { customFields: [{ exists: false }] }],
  [{ customFields: { a: { date: "past" } } }, { customFields: [{ between: [null, start(1)] }] }],
  [
    { customFields: { a: { fieldId: 4, date: "today" }, b: { fieldId: 5 } } },
    { customFields: [{ fieldId: 4, between: [start(1), end(1)] }, { fieldId: 5 }] },
  ],
  [
    { assetNodes: [{ op: "in", key: "id", values: [4, 9] }], locationNodes: [] },
    { assetJSON: '{"filters":[{"op":"in","key":"id","values":[4,9]}]}' },
  ],
  [{ title: "pump" }, { searchQuery: "pump" }, ""],
  [{ title: "pump" }, { searchQuery: "lift" }, "lift"],
];

// toEqual takes a key with an undefined value as absent, so {} stands for a query without
// conditions.
test.each(queries)("asks the service for %j", (filters, query, searchQuery) => {
  expect(convertFiltersToGraphQLFilters(filters, searchQuery, new Date())).toEqual(query);
});

// The keys of a selection are texts, so 12 and "2024" look alike there; only the kind of filter
// brings back the number for one and the text for the other.
test("values keep the type of their filter through the filter screen, and what it can't show stays", () => {
  const filters: WorkOrderListFilters = {
    asset: [12, 40],
    assignee: ["none"],
    status: ["OPEN"],
    tagLabel: ["2024", "0"],
    blueprint: [3],
    title: "pump",
    customFields: { a: { date: "today" } },
    assetNodes: [{ op: "under", key: "id", parent: 4 }],
  };
  // The defaults come first, so that filtered kinds replace "all" and the others keep it.
  const selection = { ...defaultFilters, ...getSelectedFiltersFromProps(filters) };
  expect(selection).toMatchObject({ asset: { 12: true, 40: true }, team: { all: true } });
  const store = (selectedFilterOptions: typeof selection) =>
    getFiltersFromSelectedOptions({ selectedFilterOptions });
  // JavaScript lists keys that look like whole numbers in ascending order, so "0" moves before
  // "2024". The choice is the same, only its order changes.
  expect(store(selection)).toEqual({ ...filters, tagLabel: ["0", "2024"] });
  // "all" leaves no choices, and empty texts, lists and records aren't stored either.
  expect(store(defaultFilters)).toEqual({});
  // As other clients save ids.
  expect(store(getSelectedFiltersFromProps({ asset: ["12"] }))).toEqual({ asset: [12] });
});

const [all, none] = [{ all: true }, { none: true }] as const;
const [a, b, ab] = [{ a: true }, { b: true }, { a: true, b: true }] as const;
const both = { hasAllOption: true, hasNoneOption: true };
const single = { isSingleSelect: true };

// Each row holds the selection, the tapped value, the rules and the result. Taking away the last
// choice falls back to "all", else to "none", and without either row to nothing. With both rows, a
// tap on the chosen one switches to the other.
test.each([
  [all, "a", { hasAllOption: true }, a],
  [a, "a", { hasAllOption: true }, all],
  [all, "all", { hasAllOption: true }, all],
  [all, "all", both, none],
  [none, "none", both, all],
  [none, "a", both, a],
  [a, "b", both, ab],
  [ab, "a", both, b],
  [a, "a", { hasNoneOption: true }, none],
  [a, "b", { ...single, hasAllOption: true }, b],
  [a, "a", single, {}],
])("with %j chosen, a tap on %s under %j leaves %j", (selection, value, rules, result) => {
  expect(chooseOption(selection, value, rules)).toEqual(result);
});

test("a choice is named while it is short and its names are known, else counted", () => {
  const options = ["a", "b", "c"].map((value) => ({ value, label: value.toUpperCase() }));
  // Two names still fit, so a and b are named, but a third choice turns the summary into a count.
  const texts = { options, enumerationMax: 2, allShortName: "Any", noneShortName: "None" };
  const summarize = (selection: Record<string, true>, pluralName?: string) =>
    summarizeOptions(selection, { ...texts, pluralName });
  expect([all, none, {}, ab].map((selection) => summarize(selection))).toEqual(["Any", "None", "", "A, B"]);
  expect(summarize({ ...ab, c: true })).toBe("3");
  expect(summarize({ ...ab, c: true }, "Teams")).toBe("3 Teams");
  // A value that isn't among the options has no label, so it is counted even though one name would
  // fit. The plural name isn't put after a count of one.
  expect(summarize({ gone: true }, "Teams")).toBe("1");
});

test("conditions over trees are edited only where they name entities", () => {
  const nodes = getNodesFromSelection({ 4: true, 9: true });
  expect(nodes).toEqual([{ op: "in", key: "id", values: [4, 9] }]);
  expect(getSelectionFromNodes(nodes)).toEqual({ 4: true, 9: true });
  // "None" has to survive the way through nodes and back, distinct from "all", which becomes an
  // empty list.
  expect(getSelectionFromNodes(getNodesFromSelection(none))).toEqual(none);
  expect(getNodesFromSelection(all)).toEqual([]);
  // A condition without values names no entity and reads as "all".
  expect(getSelectionFromNodes([{ op: "in", key: "id" }])).toEqual(all);
  expect(areNodesSimple(nodes)).toBe(true);
  // One node with a parent in place of values is enough to make the whole list count as not
  // simple; WorkOrderFlexibleFilter then shows just "2 Options".
  expect(areNodesSimple([...nodes, { op: "in", key: "id", parent: 4 }])).toBe(false);
});

test("saved filters that can't be read are nothing", () => {
  // All of these are valid JSON, but each holds a value of the wrong shape, such as a text where a
  // list is needed. One such value discards the whole filter.
  for (const odd of ['{"customFields":{"7":null}}', '{"status":"OPEN"}', '{"assetNodes":[1]}', '{"title":7}'])
    expect(parseSavedFilters(odd)).toBeUndefined();
  expect(parseSavedFilters('{"status":["OPEN"]}')).toEqual({ status: ["OPEN"] });
  expect(["{", "null", "[]", "7"].map(parseSavedFilters)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
