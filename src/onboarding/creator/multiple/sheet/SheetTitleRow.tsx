import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { Dots } from "#/theme/icons/Dots";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  seqId?: number | null;
  onEdit: () => void;
  onOptions?: () => void;
}

export function SheetTitleRow({ seqId, onEdit, onOptions }: Props) {
  const { t } = useTranslation();
  const { workOrder } = useEntityLabels();

  return (
    <View style={styles.row}>
      <View style={styles.side} />
      <ThemedText color="textSupporting" size="Normal" numberOfLines={1}>
        {seqId ? `${workOrder} #${seqId}` : workOrder}
      </ThemedText>
      <View style={styles.side}>
        {onOptions && (
          <Touchable aria-label={t("more")} style={styles.button} onPress={onOptions}>
            <Dots size={24} fill={Colors.iconEmphasis} />
          </Touchable>
        )}
        <Touchable style={styles.button} onPress={onEdit}>
          <ThemedText color="textEmphasis" size="Normal">
            {t("actions.edit")}
          </ThemedText>
        </Touchable>
      </View>
    </View>
  );
}

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: baseUnit },
  side: { flex: 1, minWidth: 65, flexDirection: "row", justifyContent: "flex-end" },
  button: { minHeight: 5.5 * baseUnit, justifyContent: "center", paddingHorizontal: 1.25 * baseUnit },
});
