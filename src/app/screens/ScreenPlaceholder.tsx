import { StyleSheet, Text, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";

interface Props {
  name: string;
}

/** Stands in for a screen that isn't built yet, and names it. */
export function ScreenPlaceholder({ name }: Props) {
  return (
    <View style={styles.container}>
      <Text style={styles.text}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center", padding: 2 * Dimensions.baseUnit },
  // Dialogs and sheets leave the screen below in sight.
  text: {
    padding: 2 * Dimensions.baseUnit,
    backgroundColor: Colors.backgroundDefault,
    fontSize: Fonts.sizeNormal,
    color: Colors.textSupporting,
  },
});
