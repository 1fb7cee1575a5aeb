import { StyleSheet, View } from "react-native";
import { GateNotice, LogoHeader } from "#/app/gates/gateParts";
import { baseUnit } from "#/theme/Dimensions";

export const OtherTabView = () => (
  <View style={styles.page}>
    <LogoHeader />
    <GateNotice>Zelmorant is open in another tab. Go on there, or close that tab to go on here.</GateNotice>
  </View>
);

const styles = StyleSheet.create({
  page: {
    width: "100%",
    maxWidth: 480,
    margin: "auto",
    padding: 2 * baseUnit,
  },
});
