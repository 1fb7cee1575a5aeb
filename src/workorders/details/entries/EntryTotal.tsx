import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  figure: string;
  detail?: string;
  label: string;
  /** Given for the person's own share, which leads to their entries. */
  onPress?: () => void;
}

/** One of the large figures above an overview. */
export const EntryTotal = ({ figure, detail, label, onPress }: Props) => (
  <View role="group" aria-label={label} style={styles.block}>
    <ThemedText color="textDefault" size="Huge" weight="Medium">
      {figure}
    </ThemedText>
    {!!detail && (
      <ThemedText color="textSupporting" size="Normal">
        {detail}
      </ThemedText>
    )}
    <Button
      text={label}
      btnStyle={onPress ? "lightSuccess" : "lightTheme"}
      disabled={!onPress}
      isFlex={false}
      isSlim
      isRound
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignItems: "center",
    gap: baseUnit,
    padding: 2 * baseUnit,
    borderBottomWidth: borderWidth,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
  },
});
