import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { LogoDark } from "#/ui/illustrations/LogoDark";
import { ThemedText } from "#/ui/text/ThemedText";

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

export function LogoHeader() {
  return (
    <View style={styles.header}>
      <LogoDark />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 2 * baseUnit, borderRadius: baseUnit, backgroundColor: Colors.important },
  header: { alignItems: "center", marginHorizontal: 2 * baseUnit, marginBottom: 6 * baseUnit },
});
