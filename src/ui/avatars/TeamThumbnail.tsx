import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { getNameInitials } from "#/ui/avatars/getNameInitials";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  name: string;
  color?: string | null;
  img?: string | null;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A team's or vendor's picture in a ring of its colour, or its initials on that colour. */
export function TeamThumbnail({ name, color, img, size, style }: Props) {
  const teamColor = color ?? Colors.mediumGray;
  // On a smaller picture nobody could recognize anything.
  if (img && size >= 25) {
    const padding = Math.floor(size / 25);
    const borderWidth = size > 100 ? 3 : 2;
    return (
      <View
        style={[
          styles.ring,
          {
            width: size,
            height: size,
            borderRadius: Math.round(size / 2),
            borderColor: teamColor,
            borderWidth,
            padding,
          },
          style,
        ]}
      >
        <UserAvatar src={img} size={size - 2 * (padding + borderWidth)} />
      </View>
    );
  }
  const half = size / 2;
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: half, backgroundColor: teamColor },
        style,
      ]}
    >
      <ThemedText
        // Screen readers read the name beside it.
        aria-hidden
        color="textInverted"
        allowFontScaling={false}
        style={{ fontSize: half - Math.floor(half / 10) }}
      >
        {getNameInitials(name)}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { backgroundColor: Colors.backgroundDefault },
  disc: { alignItems: "center", justifyContent: "center" },
});
