import type { ReactElement } from "react";
import { useTranslation } from "#/i18n/i18n";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Props<Entity> {
  entities: readonly Entity[];
  title?: string;
  renderRow: (entity: Entity) => ReactElement;
  onFetchMore?: () => Promise<unknown>;
  onRefetch: () => Promise<unknown>;
}

/**
 * The list under a create button. It is sorted by name here, so that further pages and new entities appear in their
 * right places.
 */
export function SortedEntityList<Entity extends { id: number; name: string }>({
  entities,
  title,
  renderRow,
  onFetchMore,
  onRefetch,
}: Props<Entity>) {
  const { t } = useTranslation();
  return (
    <FlatList
      data={sortByStringKeyAlphabetical("name", entities)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={title ? <SectionHeader title={title} showTopBorder={false} /> : null}
      ListFooterComponent={
        <>
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />
          <FloatingCreateButton.BottomSpacer />
        </>
      }
      refreshControl={<AsyncRefreshControl onRefresh={onRefetch} />}
    />
  );
}
