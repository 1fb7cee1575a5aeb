import type { CSSProperties } from "react";
import { Image } from "react-native";
import { isOfflineFile } from "#/platform/files/browserFiles";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import type { AvatarPictureProps } from "#/ui/avatars/AvatarPicture.tsx";

const EMPTY_PICTURE = "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg'/>";

/** Uses the browser's own element, which is made several times faster than React Native's. */
export function AvatarPicture({ src, size, backgroundColor, onLoadEnd }: AvatarPictureProps) {
  const shape = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  const url = typeof src === "object" && "uri" in src ? src.uri : src;
  if (typeof url !== "string") return <Image source={url} style={shape} onLoadEnd={onLoadEnd} />;
  if (isOfflineFile(url)) return <OfflinePicture {...{ url, size, backgroundColor, onLoadEnd }} />;
  return (
    <img
      src={url}
      alt=""
      // The row needn't wait for its picture.
      loading="lazy"
      decoding="async"
      onLoad={onLoadEnd}
      // On the phone a picture that can't be loaded leaves its disc empty. The browser would draw a broken one.
      onError={({ currentTarget }) => (currentTarget.src = EMPTY_PICTURE)}
      style={{ ...picture, ...shape }}
    />
  );
}

/** A picture that is kept for offline work. Until its file has been read, the disc is empty. */
function OfflinePicture({ url, ...props }: Omit<AvatarPictureProps, "src"> & { url: string }) {
  const address = useLocalFileAddress(url);
  const { size, backgroundColor } = props;
  if (address) return <AvatarPicture {...props} src={address} />;
  return <div style={{ width: size, height: size, borderRadius: size / 2, backgroundColor }} />;
}

/** Without `pointerEvents`, a long press would open the browser's menu for pictures, and not reach the row. */
const picture: CSSProperties = { objectFit: "cover", pointerEvents: "none" };
