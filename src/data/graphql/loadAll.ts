/*
 * Follows the cursors page by page through recursion and joins the rows in order; the caller gets
 * the whole list or a rejection, never a part.
 */
import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { IPaginationInput } from "#/data/schema.generated";

interface Page<Row> {
  data?: Row[] | null;
  cursor?: string | null;
  hasMore?: boolean | null;
}

/** All rows of a paged list, asked for in turn. */
export async function loadAll<Row>(
  loadPage: (pagination: IPaginationInput) => Promise<Page<Row> | null | undefined>,
  cursor = "",
): Promise<Row[]> {
  const page = await loadPage({ cursor, limit: PAGE_SIZE });
  // More rows without a cursor would otherwise pass for the end of the list.
  if (!page?.data || (page.hasMore && !page.cursor)) throw new Error("A page of a list is missing.");
  return page.hasMore && page.cursor ? [...page.data, ...(await loadAll(loadPage, page.cursor))] : page.data;
}
