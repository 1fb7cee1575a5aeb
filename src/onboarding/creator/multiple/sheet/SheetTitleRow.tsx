import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Dots } from "#/theme/icons/barIcons";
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
      <View style={[styles.left, !!onOptions && styles.wideLeft]} />
      <ThemedText
        color="textSupporting"
        size="Normal"
        numberOfLines={1}
        textAlign="center"
        style={styles.title}
      >
        {seqId ? `${workOrder} #${seqId}` : workOrder}
      </ThemedText>
      <View style={styles.buttons}>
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

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: baseUnit },
  // As wide as the buttons, so that the title is centred, but a long title can take this room.
  left: { flexGrow: 1000, maxWidth: 6.5 * baseUnit },
  wideLeft: { maxWidth: 12 * baseUnit },
  title: { flexGrow: 1, flexShrink: 1, marginHorizontal: baseUnit },
  buttons: { flexDirection: "row" },
  button: { minHeight: 5.5 * baseUnit, justifyContent: "center", paddingHorizontal: 1.25 * baseUnit },
});
