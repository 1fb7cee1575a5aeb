import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { OfflineImage } from "#/ui/illustrations/noticeImages";
import { ThemedText } from "#/ui/text/ThemedText";

export function OfflineNotice() {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <OfflineImage />
      <ThemedText color="textDefault" size="VeryBig" weight="SemiBold" textAlign="center">
        {t("offline::overviewNotAvailable")}
      </ThemedText>
      <ThemedText color="textDefault" size="Medium" textAlign="center">
        {t("offline::tryAgain")}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 2 * baseUnit, padding: 4 * baseUnit },
});
