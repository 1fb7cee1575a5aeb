import { StyleSheet } from "react-native";
import { type EquipmentKind, useKindLabels } from "#/equipment/shared/equipmentKinds";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  kind: EquipmentKind;
  count: number;
  onPress: () => void;
}

export function ChildCountLink({ kind, count, onPress }: Props) {
  const { t } = useTranslation();
  const labels = useKindLabels(kind);
  return (
    <Touchable role="link" hitSlop={8} style={styles.box} onPress={onPress}>
      <ThemedText color="textEmphasis" size="Small" numberOfLines={1} style={styles.text}>
        {t("sub-entities::countSubEntity", { ...labels, count })}
      </ThemedText>
      <Chevron fill={Colors.iconEmphasis} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: baseUnit,
    borderRadius: 4,
    backgroundColor: Colors.accentTint,
  },
  text: { flexShrink: 1 },
});
