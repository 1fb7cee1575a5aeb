import { StyleSheet } from "react-native";
import { CACHE_SELECTOR } from "#/data/store/offlineSettings";
import { useTexts } from "#/i18n/entityLabels";
import type { CachedWorkOrderMetadata } from "#/offline/files/cachedFiles";
import { CachedWorkOrderRow } from "#/offline/settings/CachedWorkOrderRow";
import { CacheRows, type CacheRowsProps } from "#/offline/settings/CacheRows";
import { formatFileSize } from "#/offline/settings/formatFileSize";
import { OfflineModeRows, type OfflineModeRowsProps } from "#/offline/settings/OfflineModeRows";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { SectionList } from "#/ui/lists/SectionList";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { Spacer } from "#/ui/containers/Spacer";
import { Colors } from "#/theme/Colors";

interface Props extends CacheRowsProps, Omit<OfflineModeRowsProps, "isOffline"> {
  workOrders: readonly CachedWorkOrderMetadata[];
}

export function OfflineSettingsView({ workOrders, ...rows }: Props) {
  const { t, labels } = useTexts();
  const isCaching = rows.settings.cache !== CACHE_SELECTOR.NONE;
  const fileSize = formatFileSize(workOrders.reduce((sum, { size }) => sum + size, 0));

  return (
    <SectionList
      style={styles.list}
      sections={isCaching ? [{ key: "cached", data: workOrders }] : []}
      keyExtractor={({ id }: CachedWorkOrderMetadata) => String(id)}
      ListHeaderComponent={
        <>
          <Spacer />
          <OfflineModeRows {...rows} isOffline={rows.settings.isOffline} />
          <Spacer />
          <CacheRows {...rows} />
        </>
      }
      renderSectionHeader={() => (
        <SectionHeader title={t("offline-settings::cachedWorkOrdersSize", { ...labels, fileSize })} />
      )}
      renderItem={({ item }) => <CachedWorkOrderRow workOrder={item} />}
      ListFooterComponent={<Spacer />}
      refreshControl={isCaching ? <AsyncRefreshControl onRefresh={rows.onRefresh} /> : undefined}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Colors.backgroundShade } });
