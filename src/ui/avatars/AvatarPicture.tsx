import { Image, type ImageSourcePropType } from "react-native";

export interface AvatarPictureProps {
  src: string | ImageSourcePropType;
  /** Diameter. */
  size: number;
  backgroundColor?: string;
  /** The picture has loaded or failed. */
  onLoadEnd?: () => void;
}

/** A round picture. Lists show hundreds of them, so it is kept as cheap as possible. */
export const AvatarPicture = ({ src, size, backgroundColor, onLoadEnd }: AvatarPictureProps) => (
  <Image
    source={typeof src === "string" ? { uri: src, cache: "force-cache" } : src}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor }}
    onLoadEnd={onLoadEnd}
  />
);
