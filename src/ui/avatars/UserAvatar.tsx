import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { AvatarPicture } from "#/ui/avatars/AvatarPicture";
import { DefaultUser } from "#/ui/icons/entities";

type PictureSource = string | ImageSourcePropType | null;

interface Props {
  src?: PictureSource;
  /** Diameter. */
  size?: number;
  /** No grey disc behind the picture. */
  transparentBackground?: boolean;
  /** Of the outer box; give a `borderWidth` for a ring. */
  styles?: StyleProp<ViewStyle>;
  /** The picture has loaded or failed. */
  onLoadEnd?: () => void;
}

/** The round picture of a person or an organization. */
function Avatar({ src, size = 32, transparentBackground = false, styles: boxStyle, onLoadEnd }: Props) {
  const backgroundColor = transparentBackground ? undefined : Colors.backgroundShadeLegacy;
  return (
    <View style={[styles.box, createContainerSizeStyle(size), boxStyle]}>
      {src ? (
        <AvatarPicture src={src} size={size} backgroundColor={backgroundColor} onLoadEnd={onLoadEnd} />
      ) : (
        <DefaultUser size={size} fill={Colors.mediumGray} style={{ backgroundColor }} />
      )}
    </View>
  );
}

const createContainerSizeStyle = (size: number) => ({
  width: size,
  height: size,
  borderRadius: Math.ceil(size / 2),
});

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    justifyContent: "center",
    borderColor: Colors.borderDefault,
    // Android doesn't round animated pictures. And where the box has a border, the picture must stay inside it.
    overflow: "hidden",
  },
});

export const UserAvatar = Object.assign(Avatar, { createContainerSizeStyle });
