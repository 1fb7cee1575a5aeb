/*
 * Tells the person how the connection is and lets them end offline mode from here. Two hooks feed
 * the text and the button: the network state gives reachability and stability, the offline
 * settings give the switch. Meanwhile an effect hides the right top bar buttons of the surrounding
 * screen for as long as the view is mounted.
 */
import { use, useEffect } from "react";
import { StyleSheet } from "react-native";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useTranslation } from "#/i18n/i18n";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { OfflineSplashView } from "#/ui/query/OfflineSplashView";
import { ThemedText } from "#/ui/text/ThemedText";

/** Shown instead of a screen that doesn't work offline, with the state of the connection and the way back online. */
export function OfflineErrorView() {
  const { t } = useTranslation();
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { settings, setIsOffline } = useOfflineSettingsState();
  // When the context gives no id, the effect has no screen to change and does nothing.
  const screenId = use(HostScreenContext);

  useEffect(() => {
    if (!screenId) return undefined;
    const hideButtons = (hidesRightButtons: boolean) =>
      navigation.mergeOptions(screenId, { topBar: { hidesRightButtons } });
    hideButtons(true);
    // Brings the buttons back when the view goes away, for example after going online; without
    // this the screen would keep them hidden.
    return () => hideButtons(false);
  }, [screenId]);

  // Stability is mentioned only while the internet is reachable. The button also needs offline
  // mode to be switched on, since after a mere loss of connection there is nothing to switch off.
  // An unstable connection still allows going online, just with another button style.
  return (
    <OfflineSplashView title={t("offline::offlineErrorView.title")}>
      <ThemedText color="textSupporting" size="Small" textAlign="center" style={styles.information}>
        {t("offline::offlineErrorView.internetIsCurrently")}{" "}
        {isInternetReachable ? (
          <ThemedText color="success">{t("offline::offlineErrorView.reachable")}</ThemedText>
        ) : (
          <ThemedText color="red">{t("offline::offlineErrorView.unreachable")}</ThemedText>
        )}
        {isInternetReachable && (
          <>
            {"\n"}
            {t("offline::offlineErrorView.connectionIsCurrently")}{" "}
            {isNetworkStable ? (
              <ThemedText color="success">{t("offline::offlineErrorView.stable")}</ThemedText>
            ) : (
              <ThemedText color="important">{t("offline::offlineErrorView.pendingStatus")}</ThemedText>
            )}
          </>
        )}
      </ThemedText>
      {settings.isOffline && isInternetReachable && (
        <Button
          text={t("offline::offlineErrorView.goBackOnline")}
          btnStyle={isNetworkStable ? "theme" : "lightTheme"}
          isFlex={false}
          onPress={() => setIsOffline(false)}
        />
      )}
    </OfflineSplashView>
  );
}

const styles = StyleSheet.create({ information: { marginVertical: 2 * baseUnit } });
