interface Node {
  id: number;
  parentId?: number | null;
}

/**
 * Moves every row behind its parent, and keeps the order within each level. Orphans (their parent isn't in the list)
 * stay where they are.
 */
export function groupWithParent<Row extends Node>(
  rows: readonly Row[],
  { onOrphan }: { onOrphan?: (row: Row) => Row } = {},
): Row[] {
  const childrenOf = new Map<number, Row[]>(rows.map(({ id }) => [id, []]));
  const roots: Row[] = [];
  for (const row of rows) {
    const siblings = row.parentId ? childrenOf.get(row.parentId) : roots;
    if (siblings) siblings.push(row);
    else roots.push(onOrphan?.(row) ?? row);
  }
  const withChildren = (row: Row): Row[] => [row, ...(childrenOf.get(row.id) ?? []).flatMap(withChildren)];
  return roots.flatMap(withChildren);
}
