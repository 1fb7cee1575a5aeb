/*
 * Sets up a screen's navigation from three independent parts: one effect for the top bar's
 * buttons, one for the badges of the tabs, and a handler for presses. The buttons and the handler
 * are tied together only by the button ids, and both use the same `componentId`. The effects run
 * again when a label or the workstation mode changes.
 */
import { useEffect } from "react";
import { useTranslation } from "#/i18n/i18n";
import { setBottomTabBadgeNumber } from "#/layouts/badges";
import { makeButton } from "#/layouts/buttons";
import { getOfflineSettings, getOfflineSyncing } from "#/layouts/offline";
import { navigation } from "#/platform/navigation/navigation";
import { useButtonPress } from "#/platform/navigation/useButtonPress";
import { useWorkstationModeIsActive } from "#/session/workstationMode";
import { Colors } from "#/theme/Colors";
import { OfflineSyncingIcon } from "#/theme/icons/barIcons";
import { NavigationTheme } from "#/theme/NavigationTheme";
import { OfflineIcon } from "#/ui/icons/states";

/** The top bar's buttons and the tabs' badges while the person works offline. */
export function useOfflineBars(componentId: string): void {
  const { t } = useTranslation();
  const isWorkstationMode = useWorkstationModeIsActive();
  const settingsLabel = t("offline-settings::offlineCaching");
  const syncingLabel = t("offline-settings::syncStatus");

  // The labels are compared as strings, so a new render leaves the bar alone until the texts
  // themselves change, for instance with the language.
  useEffect(() => {
    const color = NavigationTheme.topBarSecondaryButton;
    navigation.mergeOptions(componentId, {
      topBar: {
        leftButtons: [makeButton("GoToOfflineSettings", { icon: OfflineIcon, label: settingsLabel, color })],
        rightButtons: [
          makeButton("GoToOfflineSyncing", { icon: OfflineSyncingIcon, label: syncingLabel, color }),
        ],
      },
    });
  }, [componentId, settingsLabel, syncingLabel]);

  // The cleanup also runs when the workstation mode changes, not just on leaving; the effect then
  // sets "OFF" again straight away. The badges of the other two tabs are not reset on leaving.
  useEffect(() => {
    setBottomTabBadgeNumber("screens.workorders", "OFF");
    setBottomTabBadgeNumber("screens.conversations", null);
    setBottomTabBadgeNumber("screens.settings", isWorkstationMode ? "WS" : null, Colors.success);
    // The online tab sets its count only once the service has answered.
    return () => setBottomTabBadgeNumber("screens.workorders", null);
  }, [isWorkstationMode]);

  // These ids must match those given to makeButton above: a press with another id does nothing.
  useButtonPress(componentId, (buttonId) => {
    if (buttonId === "GoToOfflineSettings") void navigation.push(componentId, getOfflineSettings());
    else if (buttonId === "GoToOfflineSyncing") void navigation.push(componentId, getOfflineSyncing());
  });
}
