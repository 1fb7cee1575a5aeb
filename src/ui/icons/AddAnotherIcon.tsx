import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlusIcon } from "#/ui/icons/PlusIcon";
import { Colors } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";

interface Props {
  icon?: IconComponent;
  wrapperStyle?: StyleProp<ViewStyle>;
  plusStyle?: StyleProp<ViewStyle>;
}

export const AddAnotherIcon = ({ icon: Icon = PlusIcon, wrapperStyle, plusStyle }: Props) => (
  <View style={[styles.circle, wrapperStyle]}>
    <Icon size={12} strokeWidth={3.5} fill={Colors.accent} style={plusStyle} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: Colors.accent,
    alignItems: "center",
    justifyContent: "center",
  },
});
