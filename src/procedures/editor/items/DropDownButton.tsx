import { StyleSheet } from "react-native";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  onPress: () => void;
}

export const DropDownButton = ({ text, onPress }: Props) => (
  <Touchable style={[fieldStyles.line, styles.button]} onPress={onPress}>
    <ThemedText
      color="textEmphasis"
      size="Small"
      weight="Medium"
      numberOfLines={1}
      style={fieldStyles.lineText}
    >
      {text}
    </ThemedText>
    <Chevron direction="down" fill={Colors.iconEmphasis} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexShrink: 1 },
});
