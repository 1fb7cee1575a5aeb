import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import type { IconComponent, IconProps } from "#/theme/icons/Icon";

interface Props extends IconProps {
  icon: IconComponent;
}

/** For things without a picture: their icon on a tinted disc. */
export function Placeholder({ icon: Icon, size = 56, style }: Props) {
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Icon size={Math.round(size * 0.5)} fill={Colors.midBlue} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: Colors.accentTint },
});
