/*
 * Renders rows as a refreshable list with a footer for loading more, or an introduction if there
 * are no rows and no way to fetch any.
 */
import type { ReactElement } from "react";
import { useTranslation } from "#/i18n/i18n";
import { MeterPlaceholder } from "#/ui/illustrations/placeholders";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { FlatList } from "#/ui/lists/FlatList";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";

interface Props<Row> {
  rows: readonly Row[];
  header?: ReactElement;
  /** Shown in place of an empty list. */
  empty: Pick<Parameters<typeof EmptyListIntro>[0], "title" | "subtext" | "callToAction" | "onAction">;
  renderRow: (row: Row) => ReactElement;
  onFetchMore?: () => Promise<unknown>;
}

/** A list of what belongs to a meter (readings, triggers or work orders), page by page. */
export function MeterSubList<Row extends { id: number | string }>({
  rows,
  header,
  empty,
  renderRow,
  onFetchMore,
}: Props<Row>) {
  const { t } = useTranslation();
  // No rows but a given `onFetchMore` still leads to the list, since a later page may hold some
  // and the footer is the way to it. The introduction stands in for the header as well.
  if (rows.length === 0 && !onFetchMore) return <EmptyListIntro {...empty} icon={MeterPlaceholder} />;
  // `hasMore` is constant, so the end of the pages reaches the footer only as a missing
  // `onFetchMore`.
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={header}
      ListFooterComponent={<LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />}
      refreshControl={<AsyncRefreshControl />}
    />
  );
}
