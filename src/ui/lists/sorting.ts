import { getFullName } from "#/i18n/names";

/** Sorts numbers by value, and ignores case and accents: "Pump 9" comes before "pump 10". */
export const naturalSortString = new Intl.Collator(undefined, { numeric: true, sensitivity: "base" }).compare;

/** Like all functions here, it returns a sorted copy. */
export const sortByStringKeyAlphabetical = <Key extends string, Item extends { [K in Key]?: string | null }>(
  key: Key,
  list: readonly Item[],
): Item[] => list.toSorted((a, b) => naturalSortString(a[key] ?? "", b[key] ?? ""));

type Name = Parameters<typeof getFullName>[0];

export const sortUsersByName = <User extends Name>(users: readonly User[]): User[] =>
  users.toSorted((a, b) => naturalSortString(getFullName(a), getFullName(b)));

/** Sorts by the value under the key, largest first; smallest first with the direction -1. */
export const makeSortByKey =
  <Item>(
    key: keyof Item,
    direction: 1 | -1 = 1,
    getValue: (item: Item) => unknown = (item) => item[key],
    compare: (a: Item, b: Item) => number = (a, b) => direction * compareValues(getValue(b), getValue(a)),
  ) =>
  (list: readonly Item[]): Item[] =>
    list.toSorted(compare);

/** Numbers by value, texts by their characters. What can't be compared is equal. */
function compareValues(a: unknown, b: unknown): number {
  if (typeof a === "number" && typeof b === "number") return a - b;
  if (typeof a !== "string" || typeof b !== "string") return 0;
  return Number(a > b) - Number(a < b);
}

/** The latest first, for dates as the service sends them. */
export const sortByDateKeyDesc = <Item>(key: keyof Item, list: readonly Item[]): Item[] =>
  makeSortByKey<Item>(key)(list);
