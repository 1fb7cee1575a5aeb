import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { CheckBox, type MarkProps } from "#/ui/controls/CheckBox";
import { Radio, type RadioProps } from "#/ui/controls/Radio";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface LabelProps {
  label: string;
  onPress?: () => void;
}

export const TappableCheckBoxWithLabel = ({ label, onPress, ...mark }: LabelProps & MarkProps) => (
  <MarkWithLabel role="checkbox" label={label} onPress={onPress} isChecked={mark.isChecked}>
    <CheckBox {...mark} />
  </MarkWithLabel>
);

export const TappableRadioWithLabel = ({ label, onPress, ...mark }: LabelProps & RadioProps) => (
  <MarkWithLabel role="radio" label={label} onPress={onPress} isChecked={mark.isChecked}>
    <Radio {...mark} />
  </MarkWithLabel>
);

interface Props extends LabelProps {
  role: "checkbox" | "radio";
  isChecked: boolean;
  children: ReactNode;
}

function MarkWithLabel({ role, label, onPress, isChecked, children }: Props) {
  return (
    <Touchable role={role} aria-checked={isChecked} onPress={onPress} hitSlop={10} style={styles.row}>
      {children}
      <ThemedText color="textDefault" size="Medium" style={styles.label}>
        {label}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1, marginLeft: baseUnit },
});
