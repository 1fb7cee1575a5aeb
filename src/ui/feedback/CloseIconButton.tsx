import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon } from "#/ui/icons/actions";

interface Props {
  onPress: () => void;
  fill?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CloseIconButton({ onPress, fill = Colors.iconDefault, containerStyle }: Props) {
  const { t } = useTranslation();
  return (
    <Touchable
      onPress={onPress}
      aria-label={t("common::actions.close")}
      hitSlop={16}
      style={[styles.container, containerStyle]}
    >
      <CloseIcon size={12} strokeWidth={3} fill={fill} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { marginHorizontal: baseUnit, marginVertical: baseUnit / 2 },
});
