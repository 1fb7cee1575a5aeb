import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { Banner } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";
import { Touchable } from "#/ui/controls/Touchable";

export interface SyncingBannerProps {
  errorCount: number;
  successCount: number;
  /** Something waits, and the connection is stable. */
  canSync: boolean;
  isSyncing: boolean;
  isOffline: boolean;
  onSyncAll: () => void;
  onGoOnline: () => void;
}

export function OfflineSyncingScreenBanner({
  errorCount,
  successCount,
  canSync,
  isSyncing,
  isOffline,
  onSyncAll,
  onGoOnline,
}: SyncingBannerProps) {
  const { t, labels } = useTexts();
  if (errorCount > 0)
    return (
      <ActionBar
        kind="error"
        text={t("offline-settings::offlineSyncingBanner.errorCountWhileSyncing", { count: errorCount })}
        action={t("offline-settings::offlineSyncingBanner.retryAll")}
        onPress={onSyncAll}
      />
    );
  if (!isSyncing && canSync)
    return (
      <ActionBar
        kind="success"
        text={t("offline-settings::offlineSyncingBanner.networkIsStable")}
        action={t("offline-settings::offlineSyncingBanner.syncNow")}
        // Going online sends everything, too.
        onPress={isOffline ? onGoOnline : onSyncAll}
      />
    );
  if (!isSyncing && successCount > 0)
    return <Success message={t("offline-settings::syncWorkOrder", { ...labels, count: successCount })} />;
  if (isOffline) return <Banner banner={BannerContainer.makeInfo(t("offline-settings::currentlyOffline"))} />;
  return isSyncing && <Banner banner={BannerContainer.makeWarning(t("offline-settings::syncInProgress"))} />;
}

/** A component of its own, so that it stays closed until there is another message. */
const Success = ({ message }: { message: string }) => (
  <Banner banner={BannerContainer.makeSuccess(message)} />
);

interface ActionBarProps {
  kind: "error" | "success";
  text: string;
  action: string;
  onPress: () => void;
}

/** All of it is the button. */
const ActionBar = ({ kind, text, action, onPress }: ActionBarProps) => (
  <Touchable onPress={onPress} style={[styles.bar, { backgroundColor: Colors[`${kind}Tint`] }]}>
    <ThemedText color="textDefault" size="Small" style={styles.text}>
      {text}
    </ThemedText>
    <View style={[styles.action, { backgroundColor: Colors[kind] }]}>
      <ThemedText color="textInverted" size="Small" weight="SemiBold">
        {action}
      </ThemedText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    paddingVertical: 1.5 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  text: { flex: 1 },
  action: { paddingVertical: baseUnit, paddingHorizontal: 2 * baseUnit, borderRadius: baseUnit / 2 },
});
