/** Deleted rows stay in their table, to be shown and restored; lists and counts leave them out. */
export const isThere = ({ archivedAt }: { archivedAt: string | null }): boolean => archivedAt === null;
