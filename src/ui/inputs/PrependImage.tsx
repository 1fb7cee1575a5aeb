import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { Dimensions } from "#/ui/theme/Dimensions";

interface Props {
  source: ImageSourcePropType;
}

/** Made to stand before the text of an input. */
export function PrependImage({ source }: Props) {
  return (
    <View style={styles.box}>
      <Image source={source} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 3 * Dimensions.baseUnit,
    marginRight: Dimensions.baseUnit,
    alignItems: "center",
    justifyContent: "center",
  },
});
