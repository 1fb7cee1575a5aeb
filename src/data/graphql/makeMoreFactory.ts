import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMemo } from "react";
import { madeOf } from "#/data/graphql/late/lateAnswers";
import type { ZLQueryResult } from "#/data/graphql/useZLQuery";

/** The names of the fields that lead to a page of the answer. */
export type PagePath<Data> = {
  [Field in keyof Data & string]: NonNullable<Data[Field]> extends readonly unknown[]
    ? never
    : "hasMore" extends keyof NonNullable<Data[Field]>
      ? [Field]
      : NonNullable<Data[Field]> extends object
        ? [Field, ...PagePath<NonNullable<Data[Field]>>]
        : never;
}[keyof Data & string];

interface Options {
  /** "END": the list grows at its start, as threads of messages do. */
  insertOrder?: "END";
  /** The variable by which the screen's own query asks for its page. */
  pageVariable?: string;
}

interface Page {
  cursor?: string | null;
  hasMore?: boolean | null;
  data?: readonly unknown[] | null;
}

/** Asks for the next page, of another size where one is given. Fails where the page doesn't come. */
export type FetchMore = (limit?: unknown) => Promise<unknown>;

const getPage = (data: unknown, path: readonly string[]): Page | undefined =>
  path.reduce<unknown>(
    (value, field) => (typeof value === "object" && value ? Reflect.get(value, field) : undefined),
    data,
  ) as Page | undefined;

/** A copy with another page; what the cache hands out must not change. */
const withPage = <Value>(value: Value, [field, ...rest]: readonly string[], page: Page): Value =>
  field === undefined
    ? { ...value, ...page }
    : { ...value, [field]: withPage(Reflect.get(Object(value), field), rest, page) };

const getId = (item: unknown) => (typeof item === "object" && item && "id" in item ? item.id : undefined);

/** Items that moved between two requests come twice. The first one stays, where it stands. */
function concatAndDedupeById(first: readonly unknown[], second: readonly unknown[]): unknown[] {
  const ids = new Set(first.map(getId));
  return [...first, ...second.filter((item) => getId(item) === undefined || !ids.has(getId(item)))];
}

/**
 * Lets a query load further pages: `makeMoreFactory(Document, 40)("me", "organization", "parts")` gives a hook that
 * adds `onFetchMore` to the query's result for as long as there is more. The document may be another one than the
 * screen's, as long as it has the page at the same place.
 */
export function makeMoreFactory<MoreData, MoreVariables extends OperationVariables>(
  document: TypedDocumentNode<MoreData, MoreVariables>,
  defaultLimit: number,
  { insertOrder, pageVariable = "pagination" }: Options = {},
) {
  function merge<Data>(held: Data, fetched: MoreData, path: readonly string[]): Data {
    const heldPage = getPage(held, path);
    const fetchedPage = getPage(fetched, path);
    // Without an answer the held cursor stays, so that the person can try again.
    if (!heldPage || !fetchedPage) return held;
    const { cursor, hasMore } = fetchedPage;
    const pages = [heldPage.data ?? [], fetchedPage.data ?? []] as const;
    const data =
      insertOrder === "END" ? concatAndDedupeById(pages[1], pages[0]) : concatAndDedupeById(...pages);
    return madeOf(fetched, withPage(held, path, { cursor, hasMore, data }));
  }

  return (...path: PagePath<MoreData>) =>
    function useMore<Data, Variables extends Partial<MoreVariables>, Name extends string = "onFetchMore">(
      query: ZLQueryResult<Data, Variables>,
      name?: Name,
    ): ZLQueryResult<Data, Variables> & { [Key in Name]?: FetchMore } {
      const { data, fetchMore, variables } = query;
      const { cursor, hasMore } = getPage(data, path) ?? {};

      // Lists take another function for a new page, so it stays the same for as long as the page does.
      const onFetchMore = useMemo(() => {
        if (!hasMore) return undefined;
        let underWay: Promise<unknown> | undefined;
        return (limit?: unknown) => {
          underWay ??= fetchMore({
            query: document,
            variables: {
              ...variables,
              pagination: {
                cursor,
                limit: typeof limit === "number" ? limit : defaultLimit,
                cursorType: variables.pagination?.cursorType,
              },
            },
            errorPolicy: "none",
            updateQuery: (held, { fetchMoreResult }) => merge(held, fetchMoreResult, path),
          }).finally(() => (underWay = undefined));
          return underWay;
        };
      }, [fetchMore, variables, cursor, hasMore]);

      /** Asks for as many rows as are shown, so that nobody loses their place when the app comes back. */
      async function refetch(changed?: Partial<Variables>) {
        const limit = getPage(data, path)?.data?.length ?? 0;
        const pagination = variables[pageVariable];
        // The cache itself keeps what precedes the newest page of a thread.
        if (changed || insertOrder === "END" || limit <= (pagination?.limit ?? defaultLimit))
          return query.refetch(changed);
        return fetchMore({
          variables: { ...variables, [pageVariable]: { ...pagination, limit } },
          errorPolicy: "none",
          updateQuery: (_held, { fetchMoreResult }) => fetchMoreResult,
        });
      }

      return { ...query, refetch, [name ?? "onFetchMore"]: onFetchMore };
    };
}
