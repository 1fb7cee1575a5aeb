export function without<Value>(
  map: Readonly<Record<string, Value>>,
  key: string | number,
): Record<string, Value> {
  const { [key]: _removed, ...rest } = map;
  return rest;
}

/**
 * The map with the value's fields laid over the entry of the key, or without the entry where the value is null. So an
 * update names only what changes.
 */
export const insertOrDelete = <Value extends object>(
  map: Readonly<Record<string, Value>>,
  key: string | number,
  value: Value | null,
): Record<string, Value> => (value ? { ...map, [key]: { ...map[key], ...value } } : without(map, key));
