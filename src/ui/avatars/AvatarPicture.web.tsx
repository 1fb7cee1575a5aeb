import type { CSSProperties } from "react";
import { Image } from "react-native";
import { isOfflineFile } from "#/platform/files/browserFiles";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import type { AvatarPictureProps } from "#/ui/avatars/AvatarPicture.tsx";

/** The browser's own element: React Native's takes several times as long to make. */
export function AvatarPicture({ src, size, backgroundColor, onLoadEnd }: AvatarPictureProps) {
  const shape = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  const url = typeof src === "object" && "uri" in src ? src.uri : src;
  if (typeof url !== "string") return <Image source={url} style={shape} onLoadEnd={onLoadEnd} />;
  if (isOfflineFile(url)) return <OfflinePicture {...{ url, size, backgroundColor, onLoadEnd }} />;
  return (
    <img
      src={url}
      alt=""
      // The row is drawn first, as on a phone.
      loading="lazy"
      decoding="async"
      onLoad={onLoadEnd}
      onError={onLoadEnd}
      style={{ ...picture, ...shape }}
    />
  );
}

/** Its bare disc until the file is read. */
function OfflinePicture({ url, ...props }: Omit<AvatarPictureProps, "src"> & { url: string }) {
  const address = useLocalFileAddress(url);
  const { size, backgroundColor } = props;
  if (address) return <AvatarPicture {...props} src={address} />;
  return <div style={{ width: size, height: size, borderRadius: size / 2, backgroundColor }} />;
}

/** A long press belongs to the row, not to the browser's menu for pictures. */
const picture: CSSProperties = { objectFit: "cover", pointerEvents: "none" };
