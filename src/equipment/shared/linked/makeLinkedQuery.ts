import type { TypedDocumentNode } from "@apollo/client";
import { useShownData } from "#/data/graphql/late/useShownData";
import { makeMoreFactory, type PagePath } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { IPaginationInput } from "#/data/schema.generated";
import type { LinkedListProps } from "#/equipment/shared/linked/LinkedList";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;

type Variables = { id: number; filters?: { searchQuery: string }; pagination?: IPaginationInput };

/** Gives the hook that searches the meters or parts of an entity, page by page: all that a `LinkedList` needs. */
export function makeLinkedQuery<Data, Row>(
  document: TypedDocumentNode<Data, Variables>,
  path: PagePath<Data>,
  getRows: (data: Data) => readonly Row[] | null | undefined,
) {
  const useMore = makeMoreFactory(document, limit)(...path);

  return function useLinkedQuery(componentId: string, id: number): LinkedListProps<Row> {
    const search = useSearchBarProvider({ componentId });
    const request = useMore(
      useZLQuery(document, {
        variables: { id, filters: { searchQuery: search.debouncedQuery }, pagination: { cursor: "", limit } },
        fetchPolicy: "cache-first",
      }),
    );
    const data = useShownData(request);
    return { componentId, search, request, rows: data && getRows(data) };
  };
}
