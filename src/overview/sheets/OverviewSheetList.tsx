import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useIsOffline } from "#/data/store/offlineSettings";
import { useTranslation } from "#/i18n/i18n";
import { refetchAll } from "#/overview/data/refetchAll";
import { OfflineNotice } from "#/overview/page/OfflineNotice";
import { QueryFailure } from "#/overview/page/QueryFailure";
import type { FittedSheet } from "#/overview/sheets/OverviewFittedSheet";
import { Loader } from "#/ui/feedback/Loader";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { useSteadyList } from "#/ui/lists/useSteadyList";

export interface SheetQuery {
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  onFetchMore?: FetchMore;
}

interface Props<Item> {
  query: SheetQuery;
  items: readonly Item[];
  renderRow: (item: Item) => ReactElement;
  emptyState: ReactNode;
  onContentSizeChange: FittedSheet["onContentSizeChange"];
}

export function OverviewSheetList<Item extends { id: number }>({
  query,
  items,
  renderRow,
  emptyState,
  onContentSizeChange,
}: Props<Item>) {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const { loading, error, refetch, onFetchMore } = query;
  const { value, listProps } = useSteadyList(items);

  function renderEmpty() {
    // Nothing is loaded offline: an empty list doesn't mean "all good".
    if (isOffline) return <OfflineNotice />;
    if (loading) return <Loader size="large" style={styles.loader} />;
    return error ? <QueryFailure error={error} onRetry={() => refetchAll(query)} /> : emptyState;
  }

  return (
    <FlatList
      data={value}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListEmptyComponent={<View style={styles.empty}>{renderEmpty()}</View>}
      ListFooterComponent={<LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("actions.showMore")} />}
      refreshControl={<AsyncRefreshControl onRefresh={() => refetch()} />}
      onContentSizeChange={onContentSizeChange}
      {...listProps}
    />
  );
}

const styles = StyleSheet.create({ empty: { minHeight: 200 }, loader: { flexGrow: 1 } });
