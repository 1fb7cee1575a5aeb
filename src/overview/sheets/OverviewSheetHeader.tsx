import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  icon?: ReactNode;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  onCloseSheet: () => unknown;
}

export function OverviewSheetHeader({ icon, title, titleStyle, onCloseSheet }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {icon}
      <ThemedText
        role="heading"
        color="textDefault"
        size="Big"
        weight="SemiBold"
        style={[styles.title, titleStyle]}
      >
        {title}
      </ThemedText>
      <Touchable aria-label={t("actions.close")} style={styles.close} onPress={() => onCloseSheet()}>
        <CloseIcon size={16} fill={Colors.iconDefault} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 1.5 * baseUnit,
    paddingLeft: 2 * baseUnit,
    paddingBottom: baseUnit / 2,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderSubtle,
  },
  title: { flex: 1 },
  close: { padding: 2 * baseUnit },
});
