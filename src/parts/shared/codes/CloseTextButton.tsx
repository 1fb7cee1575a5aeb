import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTranslation } from "#/i18n/i18n";
import type { ColorName } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  color: ColorName;
  onPress: () => void;
}

/** Lies over the top right corner of a modal that has no top bar. */
export function CloseTextButton({ color, onPress }: Props) {
  const { t } = useTranslation();
  const { top, right } = useSafeAreaInsets();
  return (
    <Touchable style={[styles.button, { top, right }]} onPress={onPress}>
      <ThemedText color={color} size="Normal" weight="SemiBold">
        {t("common::actions.close")}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { position: "absolute", padding: 2.5 * baseUnit } });
