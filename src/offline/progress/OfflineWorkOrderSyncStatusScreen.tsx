import { StyleSheet } from "react-native";
import { useIsOffline } from "#/data/store/offlineSettings";
import { useOfflineSyncingState } from "#/offline/progress/useOfflineSyncingState";
import { useOfflineWorkOrderPendingListData } from "#/offline/useOfflineWorkOrderList";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Banner } from "#/ui/feedback/Banner";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

/** One work order's synchronization as the store holds it. For support, so in English and as JSON. */
export function OfflineWorkOrderSyncStatusScreen({ workOrderId }: { workOrderId: number }) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const isOffline = useIsOffline();
  const { syncingData, attachmentData } = useOfflineSyncingState(organizationId);
  const record = useOfflineWorkOrderPendingListData(organizationId)?.[workOrderId];
  const uploads = attachmentData?.[workOrderId];
  return (
    <>
      {isOffline && <Banner banner={{ type: "INFO", message: "Currently Offline" }} />}
      <ScrollView contentContainerStyle={styles.page}>
        <ThemedText>
          Syncing status: {JSON.stringify(syncingData?.[workOrderId]?.step ?? "Not Started")}
        </ThemedText>
        {record && <ThemedText>{JSON.stringify(record)}</ThemedText>}
        {uploads && <ThemedText>{JSON.stringify(uploads)}</ThemedText>}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: baseUnit, padding: 2 * baseUnit } });
