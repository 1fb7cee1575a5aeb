import { StyleSheet, Text } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";

export function InputTextCounter({ charsLeft }: { charsLeft: number }) {
  return <Text style={[styles.counter, charsLeft < 0 && styles.beyond]}>{charsLeft}</Text>;
}

const styles = StyleSheet.create({
  counter: {
    position: "absolute",
    right: baseUnit,
    bottom: 2,
    color: Colors.textDefault,
    fontSize: Fonts.sizeSmaller,
  },
  beyond: { color: Colors.red },
});
