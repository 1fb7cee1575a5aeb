type Compare<Item> = (a: Item, b: Item) => number;

export function sortCopy<Item>(list: readonly Item[], compare?: Compare<Item>): Item[] {
  const copy = Array.from(list);
  copy.sort(compare);
  return copy;
}

// The engine that runs the app on phones has all of the newer array methods but this one. Import this file before any
// other part of the program.
if (!("toSorted" in Array.prototype)) {
  // oxlint-disable-next-line no-extend-native -- The language's own method, as the language defines it.
  Object.defineProperty(Array.prototype, "toSorted", {
    configurable: true,
    writable: true,
    value<Item>(this: readonly Item[], compare?: Compare<Item>) {
      return sortCopy(this, compare);
    },
  });
}
