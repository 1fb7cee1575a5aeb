import { describe, expect, test } from "vitest";
import { IFormRowType } from "#/data/schema.generated";
import type { FormItem } from "#/data/store/formTemplateForm";
import { ensureLanguage, i18n } from "#/i18n/i18n";
import { SavingState } from "#/procedures/editor/editorProps";
import { hasUnsaved, mergeEntry, toChangedRow, withMove } from "#/procedures/editor/hosts/pendingChanges";
import { changeDraftItem } from "#/procedures/editor/hosts/useDraftEditing";
import { changeKind, findProcedureErrors, makeField } from "#/procedures/editor/itemRules";
import { getFormWarnings, getProcedureFieldsCount } from "#/procedures/editor/fieldLimit";

const { Check, Checklist, Header, Meter, Radio, RadioStandardTest, RadioYesnona, Text, Unsupported } =
  IFormRowType;
const { t } = i18n;
const item = (type: IFormRowType, more: Partial<FormItem> = {}): FormItem => ({
  localId: "a",
  type,
  label: "A",
  ...more,
});
const choices = [{ label: "A" }, { label: "B" }];

test.for([
  [Radio, Checklist, ["A", "B"]],
  [Radio, Text, []],
  [Text, Radio, [""]],
  [Radio, RadioYesnona, ["Yes", "No", "N/A"]],
  [RadioYesnona, Checklist, [""]],
] as const)("the choices of a %s that becomes a %s", ([from, to, labels]) => {
  const before = item(from, { choices });
  expect({ ...before, ...changeKind(t, before, to) }.choices?.map(({ label }) => label)).toEqual(labels);
});

test("a new field takes the kind of the last one that can be filled in", () => {
  const items = [item(Text), item(Header), item(Unsupported)];
  expect(makeField(t, items, "b").type).toBe(Text);
  expect(makeField(t, items.slice(1), "b").type).toBe(Check);
});

test("a failure in an inspection has the same name, whatever the language of its author", async () => {
  await ensureLanguage("es");
  expect(changeKind(t, item(Text), RadioYesnona).choices).toContainEqual({ label: "Sí" });
  const inspection = changeKind(t, item(Text), RadioStandardTest).choices;
  expect(inspection?.map(({ label }) => label)).toEqual(["PASS", "FLAG", "FAIL"]);
  await ensureLanguage("en");
});

test("a field that stops being a meter's loses its meter, also on the wire", () => {
  const changes = changeKind(t, item(Meter, { meter: { id: 1, name: "Gas" } }), Text);
  expect(JSON.stringify(toChangedRow(changes))).toBe('{"type":"TEXT","choices":[],"meterId":null}');
  expect(JSON.stringify(toChangedRow({ label: "B" }))).toBe('{"label":"B"}');
});

test.for([
  ["is not sent", {}, {}],
  ["is sent if the service may have the other one", { sent: { label: "B" } }, { label: "A" }],
] as const)("a name that was changed back %s", ([, earlier, own]) => {
  const entry = { savingState: SavingState.NONE, base: { label: "A" }, changes: { label: "A" } };
  expect(mergeEntry({ ...entry, ...earlier })).toEqual(own);
});

test.for([
  ["stays removed after a refusal", "AB", "A", "A", "AB", "A"],
  ["stays removed beside a colleague's new one", "AB", "A", "A", "AC", "AC"],
  ["is renamed once more after its answer was lost", "AB", "AX", "AY", "AX", "AY"],
  ["stays moved after a refusal", "AB", "BA", "BA", "AB", "BA"],
] as const)("an option %s", ([, ...lists]) => {
  const [base, sent, changes, stored, expected] = lists.map((labels) => ({
    choices: [...labels].map((label) => ({ label })),
  }));
  const entry = { savingState: SavingState.ERROR, base, sent, changes };
  expect(mergeEntry(entry, stored?.choices)).toEqual(expected);
});

test.for([
  ["a name that the service lacks", "a", { label: "B" }, true],
  ["a name that has arrived", "a", { label: "A" }, false],
  ["a name of a field that is gone", "b", { label: "B" }, false],
  [
    "a picture whose upload was broken off",
    "a",
    { attachmentProgress: { percentage: 9, fileName: "" } },
    true,
  ],
  ["a new field as it was added", "new", item(Check, { localId: "new", label: "" }), false],
  ["the name of a new field", "new", { label: "B" }, true],
  ["a title", "title", { title: "B" }, true],
] as const)("%s: is something left to finish?", ([, id, changes, expected]) => {
  const entries = { [id]: { savingState: SavingState.NONE, changes } };
  const newItems = [item(Check, { localId: "new", label: "" })];
  const saved = { title: "A", formItems: [item(Check)] };
  expect(hasUnsaved({ entries, newItems, localIds: {}, moves: [] }, saved)).toBe(expected);
});

test.for([
  [Radio, [""], ["A multiple choice field or a checklist needs at least one option."]],
  [Checklist, [""], ["A multiple choice field or a checklist needs at least one option."]],
  [Radio, ["Clear", ""], []],
  [Checklist, ["Rinse", "Dry", "Rinse "], ["Two options of a field can’t have the same name."]],
] as const)("a %s with the options %j", ([type, labels, errors]) => {
  const choices = labels.map((label) => ({ label }));
  expect(findProcedureErrors(t, [item(type, { choices })])).toEqual(errors);
});

describe("the limit", () => {
  test.for([
    [314, false, false],
    [315, true, false],
    [350, true, false],
    [351, false, true],
  ] as const)("%i fields", ([count, showWarning, showError]) => {
    const items = [item(Header), ...Array.from({ length: count }, () => item(Check))];
    expect(getFormWarnings(getProcedureFieldsCount(items))).toEqual({ showWarning, showError });
    expect(findProcedureErrors(t, items)).toHaveLength(showError ? 1 : 0);
  });
});

const toId = (name: string) => name.charCodeAt(0);

test.for([
  ["down", "abcd", { id: "a", below: "d" }, "bcad"],
  ["to the end", "abcd", { id: "a", below: "" }, "bcda"],
  ["up, below a new one", "xabcd", { id: "c", below: "abd" }, "xcabd"],
  ["in front of one that is gone", "abd", { id: "a", below: "cd" }, "bad"],
  ["and was removed", "abd", { id: "c", below: "d" }, "abd"],
] as const)("a field that goes %s", ([, before, { id, below }, after]) => {
  const rows = Array.from(before, (name) => ({ id: toId(name) }));
  const move = { id: toId(id), below: Array.from(below, toId) };
  expect(String.fromCharCode(...withMove(rows, move).map((row) => row.id))).toBe(after);
});

test("a copy stays its template's under a new name, not with another kind", () => {
  const copy = { formTemplateId: 7, formItems: [item(Check, { formTemplateRowId: 8 })] };
  expect({ ...copy, ...changeDraftItem("a", { label: "B" })(copy) }).toMatchObject({
    formTemplateId: 7,
    formItems: [{ formTemplateRowId: 8 }],
  });
  expect(changeDraftItem("a", { type: Text })(copy)).toMatchObject({
    formTemplateId: null,
    formItems: [{ formTemplateRowId: null }],
  });
});
