import type { ReactElement } from "react";
import { useTranslation } from "#/i18n/i18n";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Props<Entity> {
  entities: readonly Entity[];
  title?: string;
  renderRow: (entity: Entity) => ReactElement;
  onFetchMore?: () => Promise<unknown>;
}

/** The list under a create button. */
export function EntityList<Entity extends { id: number }>({
  entities,
  title,
  renderRow,
  onFetchMore,
}: Props<Entity>) {
  const { t } = useTranslation();
  return (
    <FlatList
      data={entities}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={title ? <SectionHeader title={title} /> : null}
      ListFooterComponent={
        <>
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />
          <FloatingCreateButton.BottomSpacer />
        </>
      }
      refreshControl={<AsyncRefreshControl />}
    />
  );
}
