import type { ReactNode } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useTexts } from "#/i18n/entityLabels";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import type { IconComponent } from "#/theme/icons/Icon";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { SingleListPicker, type SingleListPickerItem } from "#/ui/pickers/SingleListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

export interface LinkedListProps<Row> {
  componentId: string;
  search: { query: string; renderSearchBar: () => ReactNode };
  request: { loading: boolean; error?: Error; refetch: () => Promise<unknown>; onFetchMore?: FetchMore };
  /** Absent as long as they aren't known. */
  rows?: readonly Row[] | null;
}

interface Props<Row> extends LinkedListProps<Row> {
  kind: "meter" | "part";
  toItem: (row: Row) => SingleListPickerItem;
  placeholder?: IconComponent;
  getDetails: (id: number) => ComponentLayout;
}

/** The meters or parts that belong to an entity, with a search. */
export function LinkedList<Row>({
  componentId,
  search: { query, renderSearchBar },
  request,
  rows,
  kind,
  toItem,
  placeholder,
  getDetails,
}: Props<Row>) {
  const { t, labels } = useTexts();
  const words = { entity: labels[kind], entities: labels.plural[kind] };
  const title = useSearchTitle(words.entities, query);

  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          rows && (
            <SingleListPicker
              list={sortByStringKeyAlphabetical("text", rows.map(toItem))}
              listTitle={title}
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
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
