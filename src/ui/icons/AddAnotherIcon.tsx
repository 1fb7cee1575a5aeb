import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { PlusIcon } from "#/ui/icons/actions";

export const AddAnotherIcon = () => (
  <View style={styles.circle}>
    <PlusIcon size={12} strokeWidth={3.5} fill={Colors.accent} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: Colors.accent,
    alignItems: "center",
    justifyContent: "center",
  },
});
