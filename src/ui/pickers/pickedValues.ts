/** Any entity can be picked. `__typename` is needed to tell a user from a team with the same id. */
export interface PickedValue {
  __typename?: string;
  id: number;
}

/** The ids of the entries "All" and "None". */
export enum MultiListPickerStandardOptions {
  ALL = -2,
  NONE = -1,
}

export const getPickedKey = ({ __typename, id }: PickedValue): string => `${__typename}:${id}`;

/** The picked values after a tap on the item. "All" and "None" are never picked together with others. */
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
