import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { UserAvatar } from "#/ui/avatars/UserAvatar";

interface Props {
  /** Addresses; the first four are shown. */
  images: string[];
  size?: number;
  styles?: StyleProp<ViewStyle>;
}

/** Up to four pictures that share one disc: two halves, and from three pictures on also quarters. */
export function MultiThumbnail({ images, size = 32, styles: boxStyle }: Props) {
  const [first, second, third, fourth] = images;
  if (!second) return <UserAvatar src={first} size={size} styles={boxStyle} />;
  const columns = [fourth ? [first, second] : [first], fourth ? [third, fourth] : [second, third]];
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, boxStyle]}>
      {columns.map((column, index) => (
        <View key={index} style={styles.column}>
          {column.filter(Boolean).map((uri, place) => (
            <Image key={place} source={{ uri, cache: "force-cache" }} style={styles.piece} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { flexDirection: "row", overflow: "hidden" },
  column: { flex: 1 },
  piece: { flex: 1 },
});
