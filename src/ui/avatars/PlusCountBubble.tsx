import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  count: number;
  /** Diameter. */
  size: number;
}

/** Says how many more there are: "+3". From 10 on there is room only for the plus sign. */
export function PlusCountBubble({ count, size }: Props) {
  if (count === 0) return null;
  const hasNumber = count < 10;
  return (
    <View
      aria-label={`+${count}`}
      style={[styles.bubble, { width: size, height: size, borderRadius: Math.round(size / 2) }]}
    >
      <ThemedText
        color="textInverted"
        weight="SemiBold"
        allowFontScaling={false}
        numberOfLines={1}
        style={{ fontSize: Math.round(size / (hasNumber ? 2 : 1.25)), lineHeight: size }}
      >
        +{hasNumber && count}
      </ThemedText>
    </View>
  );
}

/** The label of a button that adds something, with the full-width sign. */
export const makePlusIconText = (text: string): string => `\uff0b ${text}`;

const styles = StyleSheet.create({
  bubble: { alignItems: "center", justifyContent: "center", backgroundColor: Colors.accent },
});
