/** The list with the item in the place of the one with the same key, else at the end. */
export const upsert = <Item, Key extends keyof Item>(items: readonly Item[], item: Item, key: Key): Item[] =>
  items.some((other) => other[key] === item[key])
    ? items.map((other) => (other[key] === item[key] ? item : other))
    : [...items, item];
