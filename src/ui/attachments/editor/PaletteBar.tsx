import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { palette } from "#/ui/attachments/editor/palette";
import { Touchable } from "#/ui/controls/Touchable";

interface Props {
  color: string;
  onPick: (color: string) => void;
}

export function PaletteBar({ color, onPick }: Props) {
  return (
    <View role="radiogroup" aria-label="Color" style={styles.bar}>
      {palette.map(({ name, value }) => (
        <Touchable
          key={value}
          role="radio"
          aria-label={name}
          aria-checked={value === color}
          style={[styles.frame, value === color && styles.chosen]}
          onPress={() => onPick(value)}
        >
          <View style={[styles.color, { backgroundColor: value }]} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "center", gap: 8, padding: 12 },
  frame: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    borderWidth: 2,
    borderColor: "transparent",
  },
  chosen: { borderColor: Colors.white },
  // The border makes black visible on the black screen.
  color: { width: 30, height: 30, borderRadius: 15, borderWidth: 1, borderColor: Colors.darkGray },
});
