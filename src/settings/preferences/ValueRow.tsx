import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  icon: IconComponent;
  label: string;
  value?: string;
  onPress: () => void;
}

/** A preference and its value. */
export const ValueRow = ({ icon: Icon, label, value, ...row }: Props) => (
  <ActionSectionRow
    {...row}
    minHeight={56}
    showSeparator
    left={<Icon size={16} fill={Colors.accent} style={styles.icon} />}
    rightStyle={styles.right}
    body={
      <View style={styles.texts}>
        <ThemedText color="textDefault" size="Medium" weight="Medium">
          {label}
        </ThemedText>
        <ThemedText color="textSupporting" size="Small">
          {value}
        </ThemedText>
      </View>
    }
    customRightIcon={<Chevron fill={Colors.accent} />}
  />
);

const styles = StyleSheet.create({
  icon: { marginRight: baseUnit },
  right: { gap: baseUnit },
  // Where both don't fit side by side, the value goes below the label.
  texts: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: baseUnit,
  },
});
