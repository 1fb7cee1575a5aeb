import { Rows } from "#/ui/rows/Rows";
import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import {
  OfflineSyncingScreenBanner,
  type SyncingBannerProps,
} from "#/offline/progress/OfflineSyncingScreenBanner";
import { PendingWorkOrderSyncRow, type WorkOrderToSync } from "#/offline/progress/PendingWorkOrderSyncRow";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { OfflineSplashView } from "#/ui/query/OfflineSplashView";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface BodyProps {
  entries: readonly WorkOrderToSync[];
  /** The number of work orders with unsent changes, also of those that the device has no copy of. */
  waitingCount: number;
  loading: boolean;
  /** The number of those that couldn't be found. */
  lostCount: number;
  /** Absent in offline mode. */
  onPressEntry?: (entry: WorkOrderToSync) => void;
  onDropLost: () => void;
}

export const OfflineSyncingView = (props: BodyProps & SyncingBannerProps) => (
  <View style={styles.screen}>
    <OfflineSyncingScreenBanner {...props} />
    <ScrollView contentContainerStyle={styles.page}>
      <Body {...props} />
    </ScrollView>
  </View>
);

function Body({ entries, waitingCount, loading, lostCount, onPressEntry, onDropLost }: BodyProps) {
  const { t, labels } = useTexts();
  if (entries.length === 0) {
    // Until the files are read, neither "could not be found" nor "All Set!" is known to be true.
    if (loading) return <CenteredLoader />;
    if (lostCount > 0)
      return (
        <View style={styles.missing}>
          <ThemedText color="textDefault" size="Normal" textAlign="center">
            {t("offline-syncing::syncErrorText", { ...labels, count: lostCount })}
          </ThemedText>
          <Button
            text={t("offline-syncing::dropCountWorkOrder", { ...labels, count: lostCount })}
            btnStyle="warning"
            isFlex={false}
            onPress={onDropLost}
          />
        </View>
      );
    if (waitingCount === 0) return <OfflineSplashView title={t("offline-syncing::emptyStateText")} />;
  }
  return (
    <>
      <SectionHeader title={t("offline-syncing::workOrderToSyncText", { ...labels, count: waitingCount })} />
      <Rows>
        {entries.map((entry) => (
          <PendingWorkOrderSyncRow
            key={entry.workOrder.id}
            entry={entry}
            onPress={onPressEntry && (() => onPressEntry(entry))}
          />
        ))}
      </Rows>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backgroundDefault },
  page: { flexGrow: 1 },
  missing: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    padding: 4 * baseUnit,
  },
});
