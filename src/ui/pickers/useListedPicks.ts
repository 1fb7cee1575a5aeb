import { useState } from "react";

/**
 * Gives what was picked by its `ids` the rows of the list, and with them their names. They are remembered, because a
 * search takes them out of the list again.
 */
export function useListedPicks<Row extends { id: number }>(
  picked: readonly Row[],
  listed: readonly Row[],
  ids: readonly number[] = [],
): Row[] {
  const [known, setKnown] = useState<Row[]>([]);
  const newlyListed = listed.filter(({ id }) => ids.includes(id) && !known.some((row) => row.id === id));
  if (newlyListed.length > 0) setKnown([...known, ...newlyListed]);
  return picked.map((row) => known.find(({ id }) => id === row.id) ?? row);
}
