import { StyleSheet, View } from "react-native";
import type { LearnMoreProps } from "#/layouts/props/onboarding";
import { type ColorName, Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent, IconProps } from "#/theme/icons/Icon";
import { CheckmarkIcon } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  bulletPoints: LearnMoreProps["bulletPoints"];
  /** A plain tick unless given. */
  icon?: IconComponent;
  titleColor: ColorName;
  textColor: ColorName;
}

const Tick = ({ fill }: IconProps) => <CheckmarkIcon width={18} height={14} fill={fill} />;

/** The benefits of a feature, each with a tick. */
export function BulletPoints({ bulletPoints, icon: Icon = Tick, titleColor, textColor }: Props) {
  return bulletPoints.map(({ title, subtext }) => (
    <View key={title} style={styles.point}>
      <View style={styles.tick}>
        <Icon size={24} fill={Colors[titleColor]} />
      </View>
      <View style={styles.texts}>
        <ThemedText color={titleColor} size="Normal" weight="SemiBold">
          {title}
        </ThemedText>
        <ThemedText color={textColor} size="Small" lineHeightMultiple={1.4}>
          {subtext}
        </ThemedText>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  point: { flexDirection: "row", gap: baseUnit, marginBottom: 3 * baseUnit },
  tick: { width: 3 * baseUnit, height: 2.5 * baseUnit, alignItems: "center", justifyContent: "center" },
  texts: { flex: 1, gap: 0.5 * baseUnit },
});
