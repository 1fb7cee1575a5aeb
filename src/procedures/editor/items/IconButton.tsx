import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";

interface Props {
  icon: IconComponent;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

export const IconButton = ({ icon: Picture, label, disabled, onPress }: Props) => (
  <Touchable aria-label={label} disabled={disabled} style={styles.button} onPress={onPress}>
    <Picture fill={disabled ? Colors.lightGray : Colors.iconDefault} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
