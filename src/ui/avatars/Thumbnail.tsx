import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { resizePicture } from "#/config/imageUrls";
import { Colors } from "#/theme/Colors";
import { DropShadow } from "#/theme/DropShadow";
import type { IconComponent } from "#/theme/icons/Icon";
import { MultiThumbnail } from "#/ui/avatars/MultiThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";

export enum ThumbnailDot {
  NONE = 0,
  UNREAD = 1,
  MENTION = 2,
  PENDING = 3,
}

const dotColors = {
  [ThumbnailDot.UNREAD]: Colors.accent,
  [ThumbnailDot.MENTION]: Colors.red,
  [ThumbnailDot.PENDING]: Colors.important,
};

interface DotOptions {
  style: ThumbnailDot;
  position?: "topLeft" | "topRight" | "bottomLeft" | "bottomRight";
  /** Its diameter. */
  size?: number;
  icon?: IconComponent;
}

interface Picture {
  resizableUrl?: string | null;
  originalUrl?: string | null;
}

export interface ThumbnailProps {
  thumbnail?: string | Picture | string[] | null;
  /** Shown where there is no picture. */
  placeholder?: IconComponent;
  /** Diameter. */
  size?: number;
  dot?: ThumbnailDot | DotOptions;
  shadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The round picture that stands for a person, a team or a thing, with a dot where something is new. */
export function Thumbnail({
  thumbnail,
  placeholder: Placeholder,
  size = 32,
  dot,
  shadow,
  style,
}: ThumbnailProps) {
  const isList = Array.isArray(thumbnail);
  const url = isList ? undefined : getUrl(thumbnail, size);
  return (
    <View style={[{ width: size, height: size, borderRadius: size / 2 }, shadow && styles.shadow, style]}>
      {isList && <MultiThumbnail images={thumbnail} size={size} styles={styles.picture} />}
      {!!url && <UserAvatar src={url} size={size} transparentBackground styles={styles.picture} />}
      {!isList && !url && Placeholder && <Placeholder size={size} />}
      <Dot size={size} options={typeof dot === "object" ? dot : { style: dot ?? ThumbnailDot.NONE }} />
    </View>
  );
}

function getUrl(thumbnail: string | Picture | null | undefined, size: number): string | null | undefined {
  if (!thumbnail || typeof thumbnail === "string") return thumbnail;
  return thumbnail.resizableUrl ? resizePicture(thumbnail.resizableUrl, size) : thumbnail.originalUrl;
}

interface DotProps {
  /** Diameter of the thumbnail. */
  size: number;
  options: DotOptions;
}

function Dot({ size, options }: DotProps) {
  const { style, position = "topLeft", size: dotSize = 12, icon: Icon } = options;
  if (style === ThumbnailDot.NONE) return null;
  // The dot's centre lies on the circle at 45 degrees. This is its distance from both edges.
  const distance = (1 - Math.SQRT1_2) * (size / 2);
  const near = distance - dotSize / 2;
  const far = size - distance - dotSize / 2;
  return (
    <View
      style={[
        styles.dot,
        {
          top: position.startsWith("top") ? near : far,
          left: position.endsWith("Left") ? near : far,
          width: dotSize,
          height: dotSize,
          borderRadius: dotSize / 2,
          backgroundColor: dotColors[style],
        },
      ]}
    >
      {Icon && <Icon size={dotSize / 2} fill={Colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: Colors.backgroundDefault },
  shadow: { ...DropShadow, elevation: 5 },
  dot: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: Colors.white,
  },
});
