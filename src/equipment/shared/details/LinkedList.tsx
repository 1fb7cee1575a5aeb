import type { ComponentProps, ReactNode } from "react";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { ComponentLayout } from "#/platform/navigation/types";
import { navigation } from "#/platform/navigation/navigation";
import type { IconComponent } from "#/theme/icons/Icon";
import { SearchableList } from "#/ui/entities/SearchableList";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker, type SingleListPickerItem } from "#/ui/pickers/SingleListPicker";

export const getLinkedVariables = (id: number, searchQuery: string) => ({
  id,
  filters: { searchQuery },
  pagination: { cursor: "", limit: DEFAULT_PAGINATION_LIMIT_FETCH_MORE },
});

export interface LinkedListProps<Data, Row> {
  componentId: string;
  search: { query: string; renderSearchBar: () => ReactNode };
  request: ComponentProps<typeof SearchableList<Data>>["request"] & { onFetchMore?: () => Promise<unknown> };
  getRows: (data: Data) => readonly Row[] | null | undefined;
}

interface Props<Data, Row> extends LinkedListProps<Data, Row> {
  kind: "meter" | "part";
  toItem: (row: Row) => SingleListPickerItem;
  placeholder?: IconComponent;
  getDetails: (id: number) => ComponentLayout;
}

/** The meters or parts that belong to an entity, with a search. */
export function LinkedList<Data, Row>({
  componentId,
  search: { query, renderSearchBar },
  request,
  getRows,
  kind,
  toItem,
  placeholder,
  getDetails,
}: Props<Data, Row>) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const words = { entity: labels[kind], entities: labels.plural[kind] };
  // A row's own screen may have deleted or moved it. Further pages would be lost by asking again.
  const holdsOnePage =
    ((request.data && getRows(request.data))?.length ?? 0) <= DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
  return (
    <SearchableList
      componentId={componentId}
      searchBar={renderSearchBar()}
      request={request}
      alwaysRefetchOnAppear={holdsOnePage}
    >
      {(data) => {
        const rows = getRows(data);
        return (
          rows && (
            <SingleListPicker
              list={sortByStringKeyAlphabetical("text", rows.map(toItem))}
              listTitle={
                query && t("entitiesContaining", { ...words, quotedString: quoteQueryString2(i18n, query) })
              }
              canBeNotSelected={false}
              allowCompact={!placeholder}
              thumbnailPlaceholder={placeholder}
              emptyState={
                <EmptySearch
                  emptyText={
                    query ? t("errors.noEntityWithName", words) : t("errors.noEntityAssigned", words)
                  }
                />
              }
              footer={<LoadMoreFooter hasMore onFetchMore={request.onFetchMore} />}
              onPick={(id) => void navigation.push(componentId, getDetails(id))}
              onRefetch={request.refetch}
            />
          )
        );
      }}
    </SearchableList>
  );
}
