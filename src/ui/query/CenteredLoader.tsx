/*
 * Centres a large loader on the default background, in all the space that its parent's flex layout
 * leaves it.
 */
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Loader } from "#/ui/feedback/Loader";

export const CenteredLoader = () => (
  <View style={styles.fill}>
    <Loader size="large" />
  </View>
);

const styles = StyleSheet.create({
  fill: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.backgroundDefault,
  },
});
