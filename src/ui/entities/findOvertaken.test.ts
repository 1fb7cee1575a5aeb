import { expect, test } from "vitest";
import { endSession } from "#/data/session";
import { findOvertaken } from "#/ui/entities/findOvertaken";

const toParts = (...quantities: string[]) => ({
  parts: quantities.flatMap((quantityUsed, id) =>
    quantityUsed ? { part: { id, name: `Seal ${id}` }, quantityUsed } : [],
  ),
});

const toCustom = (customFieldValues: Record<string, string>) => ({ customFieldValues });

test.each<[string, object, object[], object, string[]]>([
  ["both have changed", toParts("2"), [toParts("3")], toParts("5"), ["Seal 0: 5"]],
  ["both have added", toParts(), [toParts("1")], toParts("2"), ["Seal 0: 2"]],
  ["the person has removed", toParts("2", "1"), [toParts("", "1")], toParts("5", "1"), ["Seal 0: 5"]],
  ["only others have changed", toParts("2", "1"), [toParts("2", "4")], toParts("5", "1"), []],
  ["others have made the same", toParts("2"), [toParts("3")], toParts("3"), []],
  ["the lost attempt has arrived", toParts("2"), [toParts("30"), toParts("3")], toParts("30"), []],
  ["the form hasn't touched", {}, [{}], toParts("5"), []],
  ["both have written", toCustom({ 7: "A" }), [toCustom({ 7: "B" })], toCustom({ 7: "C" }), ["C"]],
  ["only others have written", toCustom({ 7: "A" }), [toCustom({ 8: "B" })], toCustom({ 7: "C" }), []],
  [
    "the person corrects after a lost answer",
    toCustom({}),
    [toCustom({ 7: "A" }), toCustom({ 7: "B" })],
    toCustom({ 7: "A" }),
    [],
  ],
  ["others have named, too", { label: "A" }, [{ label: "B" }], { label: "C" }, ["C"]],
  [
    "has arrived without its last blank",
    { label: "A" },
    [{ label: "E " }, { label: "F" }],
    { label: "E" },
    [],
  ],
  [
    "holds a day",
    toCustom({}),
    [toCustom({ 7: "B" })],
    toCustom({ 7: new Date(2026, 2, 1).toISOString() }),
    ["03/01/2026"],
  ],
  [
    "the service rounds, or writes otherwise",
    { unitCost: "", phoneNumber: "", minimumQuantity: "", description: "" },
    [
      { unitCost: "9.506", phoneNumber: "(212) 555-0177", minimumQuantity: "1,200", description: "A\r\nB" },
      {},
    ],
    { unitCost: "9.51", phoneNumber: "+12125550177", minimumQuantity: "1200", description: "A\nB" },
    [],
  ],
  [
    "others have counted, too",
    { minimumQuantity: "2" },
    [{ minimumQuantity: "3" }],
    { minimumQuantity: "5" },
    ["5"],
  ],
  ["others have picked", { priority: "LOW" }, [{ priority: "NONE" }], { priority: "HIGH" }, []],
])("a value that %s", (name, base, drafts, theirs, told) => {
  const overtaken = findOvertaken(name, base, drafts, theirs);
  expect(overtaken?.error.message.split("\n\n").slice(1) ?? []).toEqual(told);
  // Once it has been read, the next press goes over it.
  expect(overtaken && findOvertaken(name, overtaken.base, drafts, theirs)).toBeUndefined();
});

const toForm = (typed: string) => ({ value: typed, ...toCustom({ 7: typed }), ...toParts(typed) });

test("an earlier save isn't taken for a colleague's, who may write the same elsewhere, nor for the next person's", () => {
  const find = (thing: string, typed: string) =>
    findOvertaken(thing, toForm("1"), [toForm(typed)], toForm("5"))
      ?.error.message.split("\n\n")
      .slice(1);
  expect(findOvertaken("this", toForm("1"), [toForm("5")], toForm("1"))).toBeUndefined();
  expect(find("this", "6")).toBeUndefined();
  // The person has replaced it since: now it is a colleague's.
  expect(find("this", "7")).toEqual(["5", "5", "Seal 0: 5"]);
  expect(find("another", "6")).toEqual(["5", "5", "Seal 0: 5"]);
  endSession();
  expect(find("this", "6")).toEqual(["5", "5", "Seal 0: 5"]);
});

test("what one form has sent stays the person's own while another one of the same thing sends other fields", () => {
  findOvertaken("both", toParts("1"), [toParts("3")], toParts("1"));
  findOvertaken("both", { title: "Pump" }, [{ title: "Pump 2" }], { title: "Pump" });
  expect(findOvertaken("both", toParts("1"), [toParts("4")], toParts("3"))).toBeUndefined();
});
