import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";

interface Props {
  leftButton?: ReactNode;
  rightButton?: ReactNode;
}

/** One or two buttons at the foot of a screen. */
export function BottomButtonBar({ leftButton, rightButton }: Props) {
  return (
    <SafeAreaContainer isFlex={false}>
      <View style={styles.bar}>
        {leftButton}
        {rightButton}
      </View>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    gap: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: 1.5 * baseUnit,
    borderTopWidth: 1,
    borderTopColor: Colors.borderSubtle,
  },
});
