import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  icon?: ReactNode;
  onPress: () => void;
}

export const TextButton = ({ text, icon, onPress }: Props) => (
  <Touchable style={styles.button} onPress={onPress}>
    {icon}
    <ThemedText color="textEmphasis" size="Small" weight="Medium">
      {text}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", gap: baseUnit / 2, minHeight: 44 },
});
