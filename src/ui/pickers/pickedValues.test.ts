/*
 * Checks what a tap does to the picked values: each row of the table gives the values before, the
 * tapped item, and the values expected after.
 */
import { expect, test } from "vitest";
import { MultiListPickerStandardOptions, resolvePickedValues } from "#/ui/pickers/pickedValues";

const asset = (id: number) => ({ __typename: "Asset", id });
const user = (id: number) => ({ __typename: "User", id });
const team = (id: number) => ({ __typename: "Team", id });
/**
 * The entries for “All” and “None” are told from real assets by their negative ids, -2 and -1.
 */
const all = asset(MultiListPickerStandardOptions.ALL);
const none = asset(MultiListPickerStandardOptions.NONE);

test.each([
  { name: "a picked one is removed", values: [asset(1), asset(2)], item: asset(1), expected: [asset(2)] },
  { name: "a new one comes last", values: [asset(2)], item: asset(1), expected: [asset(2), asset(1)] },
  { name: "an asset replaces “All”", values: [all], item: asset(5), expected: [asset(5)] },
  { name: "“None” replaces everything", values: [asset(3), asset(4)], item: none, expected: [none] },
  { name: "a single one is replaced", values: [team(3)], item: team(4), isSingle: true, expected: [team(4)] },
  { name: "a single one is removed", values: [team(4)], item: team(4), isSingle: true, expected: [] },
  { name: "same id, other type", values: [user(7), team(7)], item: user(7), expected: [team(7)] },
])("$name", ({ values, item, isSingle, expected }) => {
  // Where a case has no isSingle, undefined is passed and the parameter's default false applies.
  // toEqual also compares the order.
  expect(resolvePickedValues(values, item, isSingle)).toEqual(expected);
});
