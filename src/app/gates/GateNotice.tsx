import { StyleSheet, View } from "react-native";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";

/**
 * Why the app can't be used now. The colour lies behind the text: as letters on white nobody could read it outdoors.
 */
export const GateNotice = ({ children }: { children: string }) => (
  <View style={styles.notice}>
    <ThemedText role="alert" size="Large" weight="SemiBold" textAlign="center">
      {children}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  notice: { padding: 2 * baseUnit, borderRadius: baseUnit, backgroundColor: Colors.important },
});
