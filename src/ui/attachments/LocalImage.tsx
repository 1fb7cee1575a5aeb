import type { ComponentProps } from "react";
import { View } from "react-native";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";

interface Props extends Omit<ComponentProps<typeof ImageWithLoader>, "source"> {
  /** The picked file's address. */
  uri: string;
}

/** A picture that isn't uploaded yet, with what has been drawn on it. */
export function LocalImage({ uri, ...props }: Props) {
  const address = useLocalFileAddress(uri);
  return address === undefined ? (
    <View style={props.style} />
  ) : (
    <ImageWithLoader key={address} {...props} source={{ uri: address }} />
  );
}
