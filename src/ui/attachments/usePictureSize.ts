import { useEffect, useState } from "react";
import { Image } from "react-native";

interface Size {
  width: number;
  height: number;
}

/** In pixels; nothing while it is being read, or where the picture can't be read. */
export function usePictureSize(address: string | undefined): Size | undefined {
  const [size, setSize] = useState<Size>();
  useEffect(() => {
    if (address === undefined) return undefined;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => isCurrent && setSize({ width, height }),
      () => isCurrent && setSize(undefined),
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return size;
}
