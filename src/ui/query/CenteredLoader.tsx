import { StyleSheet, View } from "react-native";
import { Loader } from "#/ui/feedback/Loader";
import { Colors } from "#/theme/Colors";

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
