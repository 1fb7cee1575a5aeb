import { StyleSheet, View } from "react-native";
import { ThemedText } from "#/ui/ThemedText";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";
import { Fonts } from "#/ui/theme/Fonts";

interface Props {
  title: string;
}

/** The name of the entity, under the top bar. */
export const DetailsHeaderTitle = ({ title }: Props) => (
  <View style={styles.block}>
    <ThemedText role="heading" aria-level={1} color="textDefault" weight="Medium" style={styles.title}>
      {title}
    </ThemedText>
  </View>
);

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  block: {
    paddingTop: 2 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  title: { fontSize: Fonts.sizeBigger, lineHeight: Math.round(1.5 * Fonts.sizeBigger) },
});
