/** A sorted copy of the list. */
export function toSorted<Item>(this: readonly Item[], compare?: (a: Item, b: Item) => number): Item[] {
  const copy = Array.from(this);
  copy.sort(compare);
  return copy;
}

// The engine that runs the app on phones has all of the newer array methods but this one. It must stand before any other
// part of the program runs.
if (!("toSorted" in Array.prototype)) {
  // oxlint-disable-next-line no-extend-native -- The language's own method, as the language defines it.
  Object.defineProperty(Array.prototype, "toSorted", { value: toSorted, configurable: true, writable: true });
}
