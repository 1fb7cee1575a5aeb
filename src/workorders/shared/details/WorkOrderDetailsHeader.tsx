import { StyleSheet, View } from "react-native";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";

interface Props {
  title: string;
}

/** The title above everything that a work order holds. */
export const WorkOrderDetailsHeader = ({ title }: Props) => (
  <View style={styles.header}>
    <ThemedText role="heading" selectable color="textDefault" size="VeryBig" weight="Medium">
      {title || " "}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  header: { padding: 2 * Dimensions.baseUnit, backgroundColor: Colors.backgroundDefault },
});
