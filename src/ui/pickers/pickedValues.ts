/** Any entity can be picked. The type's name belongs to its identity: a user and a team may have the same id. */
export interface PickedValue {
  __typename?: string;
  id: number;
}

/** The ids of entries that are no entity. */
export enum MultiListPickerStandardOptions {
  /** All there are. */
  ALL = -2,
  /** The entity has no value. */
  NONE = -1,
}

export const getPickedKey = ({ __typename, id }: PickedValue): string => `${__typename}:${id}`;

/** The values after a tap on the item. "All" and "None" stand alone. */
export function resolvePickedValues<Value extends PickedValue>(
  values: readonly Value[],
  item: Value,
  isSingleOnly = false,
): Value[] {
  const key = getPickedKey(item);
  const others = values.filter((value) => getPickedKey(value) !== key);
  if (others.length < values.length) return others;
  if (isSingleOnly || item.id < 0) return [item];
  return [...values.filter(({ id }) => id >= 0), item];
}
