import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { storeName } from "#/app/gates/storePage";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";

/** Leads to the app's page in the store. */
export function StoreBadge({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} aria-label={`Get it on the ${storeName}`} style={styles.badge}>
      <Svg viewBox="0 0 24 24" width={32} height={32}>
        <Path d="M4 2.2v19.6l10-9.8z" fill={Colors.midBlue} />
        <Path d="M4 2.2L14 12l3.2-3.2z" fill={Colors.green} />
        <Path d="M4 21.8L14 12l3.2 3.2z" fill={Colors.red} />
        <Path d="M17.2 8.8L14 12l3.2 3.2 4.4-2.4a.9.9 0 0 0 0-1.6z" fill={Colors.yellow} />
      </Svg>
      <View>
        <ThemedText color="textInverted" size="Tiny" maxFontSizeMultiplier={1}>
          GET IT ON THE
        </ThemedText>
        <ThemedText color="textInverted" size="Big" weight="Medium" maxFontSizeMultiplier={1}>
          {storeName}
        </ThemedText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    maxWidth: 200,
    height: 8 * baseUnit,
    marginTop: 4 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    borderRadius: baseUnit,
    backgroundColor: Colors.black,
  },
});
