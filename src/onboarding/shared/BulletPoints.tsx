/*
 * Turns a list of points into rows with a tick on the left and a title over a subtext on the
 * right. It returns the bare array without a container, so the parent decides how the rows are
 * laid out, and an empty list renders nothing.
 */
import { StyleSheet, View } from "react-native";
import type { LearnMoreProps } from "#/layouts/props/onboarding";
import { CheckmarkIcon } from "#/ui/icons/CheckmarkIcon";
import { ThemedText } from "#/ui/ThemedText";
import type { ColorName } from "#/ui/theme/Colors";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";

interface Props {
  bulletPoints: LearnMoreProps["bulletPoints"];
  titleColor: ColorName;
  textColor: ColorName;
}

/** What a feature does for people, each point behind a tick. */
export function BulletPoints({ bulletPoints, titleColor, textColor }: Props) {
  // The title is the React key, so titles have to differ within one list. `titleColor` also fills
  // the tick.
  return bulletPoints.map(({ title, subtext }) => (
    <View key={title} style={styles.point}>
      <View style={styles.tick}>
        <CheckmarkIcon width={18} height={14} fill={Colors[titleColor]} />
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

const { baseUnit } = Dimensions;

/**
 * `texts` takes the width that the tick column leaves, so long texts wrap beside the tick.
 */
const styles = StyleSheet.create({
  point: { flexDirection: "row", marginBottom: 3 * baseUnit },
  tick: { width: 4 * baseUnit, paddingTop: 0.5 * baseUnit },
  texts: { flex: 1, gap: 0.5 * baseUnit },
});
