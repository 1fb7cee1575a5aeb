interface Node {
  id: number;
  parentId?: number | null;
  archivedAt?: string | null;
}

/**
 * The rows of every list and picker of a tree: each one behind its parent, in their order within each level. Orphans
 * (their parent isn't in the list) stay where they are, as rows of the top level: they aren't the children of the row
 * above. The service also gives deleted parents of what a search has found, and whatever is picked: deleted rows are left
 * out.
 */
export function groupWithParent<Row extends Node>(all: readonly Row[]): Row[] {
  const rows = all.filter(({ archivedAt }) => !archivedAt);
  const childrenOf = new Map<number, Row[]>(rows.map(({ id }) => [id, []]));
  const roots: Row[] = [];
  for (const row of rows) {
    const siblings = row.parentId ? childrenOf.get(row.parentId) : roots;
    if (siblings) siblings.push(row);
    else roots.push({ ...row, parentId: null });
  }
  const withChildren = (row: Row): Row[] => [row, ...(childrenOf.get(row.id) ?? []).flatMap(withChildren)];
  return roots.flatMap(withChildren);
}
