/*
 * Offers offline mode as the way out when a view can't load, and keeps the other choices behind a
 * second button. Switching goes through the offline settings, while reloading and signing out are
 * left to the parent's callbacks.
 */
import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { OfflineImage } from "#/ui/illustrations/noticeImages";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  onRefetch: () => void;
  onLogout: () => void;
}

/** Shown instead of a screen whose data couldn't be loaded. */
export function OfflineSuggestionView({ onRefetch, onLogout }: Props) {
  const labels = useEntityLabels();
  const { setIsOffline } = useOfflineSettingsState();
  const showActions = useActions();
  // Shared by the button and the first entry of the sheet, so both do the same.
  const goOffline = () => setIsOffline(true);

  // Reloading and signing out are offered only in this sheet; signing out is marked as
  // destructive.
  const showMore = () =>
    showActions(
      [
        { text: "Go offline", onPress: goOffline },
        { text: "Try reloading", onPress: onRefetch },
        { text: "Sign out", onPress: onLogout, isDestructive: true },
      ],
      "What would you like to do?",
      "Cancel",
    );

  return (
    <View style={styles.view}>
      <OfflineImage />
      <ThemedText role="heading" color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
        Seems like we can't load this view.
      </ThemedText>
      <ThemedText color="textSupporting" size="Normal" textAlign="center">
        Access your {labels.workOrders} by turning offline mode on:
      </ThemedText>
      <View style={styles.buttons}>
        <Button text="Go offline" btnStyle="success" isFlex={false} onPress={goOffline} />
        <Button text="More actions" btnStyle="lightOnDarkTheme" isFlex={false} onPress={showMore} />
      </View>
    </View>
  );
}

/**
 * The button column fills the width but stops at 300, so it doesn't stretch across a wide screen.
 */
const styles = StyleSheet.create({
  view: {
    flex: 1,
    gap: 2 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    padding: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  buttons: { width: "100%", maxWidth: 300, gap: baseUnit },
});
