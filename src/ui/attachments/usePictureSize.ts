import { useEffect, useState } from "react";
import { Image } from "react-native";

interface Size {
  width: number;
  height: number;
}

/** In pixels. undefined until it is known, and null if this device can't show the picture. */
export function usePictureSize(address: string | undefined): Size | null | undefined {
  const [size, setSize] = useState<Size | null>();
  useEffect(() => {
    if (address === undefined) return undefined;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => isCurrent && setSize({ width, height }),
      () => isCurrent && setSize(null),
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return size;
}
