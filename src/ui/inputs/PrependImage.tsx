import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";

/** An icon for the start of an input. */
export const PrependImage = ({ source: Icon }: { source: IconComponent }) => (
  <View style={styles.box}>
    <Icon size={20} fill={Colors.iconDefault} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    minWidth: 3 * baseUnit,
    marginRight: baseUnit,
    alignItems: "center",
    justifyContent: "center",
  },
});
