import { use } from "react";
import { StyleSheet, View } from "react-native";
import { formatForDetails } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { CachedWorkOrderMetadata } from "#/offline/files/cachedFiles";
import { formatFileSize } from "#/offline/settings/formatFileSize";
import { HelpText } from "#/offline/settings/HelpText";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  workOrder: CachedWorkOrderMetadata;
}

export function CachedWorkOrderRow({ workOrder: { title, size, cachedAt } }: Props) {
  const hasLine = use(RowLineContext);
  const { t } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const date = formatForDetails(cachedAt, dateFormatLocale);
  return (
    <View style={styles.outer}>
      <View style={[styles.row, hasLine && styles.bottomBorder]}>
        <View style={styles.texts}>
          <ThemedText color="textDefault" size="Normal" numberOfLines={2}>
            {title}
          </ThemedText>
          <HelpText>{t("offline-settings::cachedOnDate", { date })}</HelpText>
        </View>
        <ThemedText color="textDefault" size="Small">
          {formatFileSize(size)}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { paddingHorizontal: baseUnit, backgroundColor: Colors.backgroundDefault },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * baseUnit,
    paddingHorizontal: baseUnit,
    paddingVertical: 1.5 * baseUnit,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderSubtle },
  texts: { flex: 1 },
});
