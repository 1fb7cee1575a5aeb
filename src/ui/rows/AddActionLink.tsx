import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { AddAnotherIcon } from "#/ui/icons/AddAnotherIcon";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  onPress: () => void;
}

export const AddActionLink = ({ text, onPress }: Props) => (
  <Touchable onPress={onPress} hitSlop={10} style={styles.link}>
    <AddAnotherIcon />
    <ThemedText color="textEmphasis" size="Normal" style={styles.text}>
      {text}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start" },
  text: { flexShrink: 1, marginLeft: baseUnit, lineHeight: 1.5 * Fonts.sizeNormal },
});
