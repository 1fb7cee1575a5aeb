/*
 * Centres the dark logo and keeps six base units free below it for whatever follows.
 */
import { StyleSheet, View } from "react-native";
import { LogoDark } from "#/ui/illustrations/LogoDark";
import { baseUnit } from "#/theme/Dimensions";

export function LogoHeader() {
  return (
    <View style={styles.header}>
      <LogoDark />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center", marginHorizontal: 2 * baseUnit, marginBottom: 6 * baseUnit },
});
