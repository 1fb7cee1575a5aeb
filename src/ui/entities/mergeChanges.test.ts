import { expect, test } from "vitest";
import { formatUploadResultToClientResult } from "#/ui/attachments/clientAttachments";
import { mergeAfterAttempts, mergeChanges } from "#/ui/entities/mergeChanges";

const user = (id: number) => ({ __typename: "User", id });
const team = (id: number) => ({ __typename: "Team", id });
const row = (id: number, quantityUsed: string) => ({ part: { id }, quantityUsed });
const options = (...labels: string[]) => labels.map((label) => ({ label }));
const picture = (name: string, fileId = `file-${name}`) => ({
  ...formatUploadResultToClientResult({ fileId, originalUrl: `/${name}`, fileName: name, mimeType: "" }),
  localId: fileId,
});

test.each([
  ["what both added stays", [user(1)], [user(1), user(2)], [user(1), team(2)], [user(1), team(2), user(2)]],
  [
    "what either removed goes",
    [user(1), user(2), user(3)],
    [user(1), user(2)],
    [user(2), user(3)],
    [user(2)],
  ],
  ["an untouched list follows the others", [user(1)], [user(1)], [user(2)], [user(2)]],
  [
    "a quantity is changed on its own",
    [row(1, "1"), row(2, "1")],
    [row(1, "5"), row(2, "1")],
    [row(1, "1"), row(2, "3"), row(3, "1")],
    [row(1, "5"), row(2, "3"), row(3, "1")],
  ],
  ["a changed quantity outlasts a removal", [row(1, "1")], [row(1, "5")], [], [row(1, "5")]],
  [
    "an option that is renamed keeps its place, and what others have done to the rest stays",
    options("Good", "Fair", "Bad"),
    options("Fine", "Fair", "Bad"),
    options("Good", "Fair", "Poor", "Broken"),
    options("Fine", "Fair", "Poor", "Broken"),
  ],
  [
    "a new order holds what others have added",
    options("Bad", "Good"),
    options("Good", "Bad"),
    options("Bad", "Good", "Broken"),
    options("Good", "Bad", "Broken"),
  ],
  [
    "the others' new order stays, too",
    options("Bad", "Fair", "Good"),
    options("Bad", "Fair", "Fine"),
    options("Good", "Fair", "Bad"),
    options("Fair", "Bad", "Fine"),
  ],
  [
    "a file whose answer was lost isn't added twice",
    [],
    [picture("a", "new-1")],
    [picture("a"), picture("b")],
    [picture("a", "new-1"), picture("b")],
  ],
  [
    "a stored file that a colleague attached once more stays",
    [picture("a", "1")],
    [picture("a", "1"), picture("b")],
    [picture("a", "1"), picture("a", "2")],
    [picture("a", "1"), picture("a", "2"), picture("b")],
  ],
])("%s", (_, base, mine, theirs, merged) => {
  expect(mergeChanges<object>({ list: base }, { list: mine }, { list: theirs })).toEqual({ list: merged });
});

interface Form {
  customFieldValues: Record<string, string>;
}

test("only what the person touched is sent, and a value that they changed back leaves the others' change", () => {
  const base = { name: "Pump", area: "A", cost: "1", customFieldValues: { 7: "Red", 8: "" } };
  const mine = { name: "Pumps", area: "A", customFieldValues: { 7: "Red", 8: "12 kg" } };
  const theirs = { ...base, name: "P", area: "B", customFieldValues: { 7: "Blue", 8: "" } };
  // Also after a try that failed, whether it had that field or not.
  for (const attempts of [[], [mine], [{ customFieldValues: { 8: "12 kg" } }]]) {
    const { customFieldValues, ...merged } = mergeAfterAttempts<Form>(base, attempts, mine, theirs);
    expect(merged).toEqual({ name: "Pumps", area: "B" });
    expect({ ...theirs.customFieldValues, ...customFieldValues }).toEqual({ 7: "Blue", 8: "12 kg" });
  }
});

const toForm = (ids: number[], name: string) => ({ list: ids.map((id) => ({ id })), name });

test.each([
  ["the first has arrived", [1, 2, 3, 9]],
  ["both have arrived", [1, 3, 9]],
  ["none has arrived", [1, 9]],
])("what is taken back goes, and what is left stays, when of two lost attempts %s", (_, theirs) => {
  const [base, sent, corrected] = [toForm([1], "Pump"), toForm([1, 2, 3], "Pumps"), toForm([1, 3], "Pump")];
  for (const attempts of [[sent], [sent, corrected]]) {
    const merged = mergeAfterAttempts(base, attempts, corrected, toForm(theirs, "Pumps"));
    expect(merged).toEqual({
      name: "Pump",
      list: expect.arrayContaining([{ id: 1 }, { id: 3 }, { id: 9 }]),
    });
    expect(merged.list).toHaveLength(3);
  }
});

test("an asset goes with its location", () => {
  const [there, here] = [{ id: 12 }, { id: 3 }];
  const base = { location: there, asset: null };
  const moved = { location: here, asset: null };
  expect(mergeChanges<object>(base, moved, { location: there, asset: { id: 7 } })).toEqual(moved);
  const untouched = { location: there, asset: { id: 7 } };
  expect(mergeChanges<object>(base, base, untouched)).toEqual(untouched);
  // One has only taken the asset out, the other has put the location right.
  expect(mergeChanges<object>(untouched, base, moved)).toEqual(moved);
  // An asset's new parent stands where the asset did, from where a colleague has moved it meanwhile.
  const placed = { location: there, parentAsset: { id: 7 } };
  expect(mergeChanges<object>({ location: there, parentAsset: null }, placed, {})).toEqual(placed);
});
