import { useWindowDimensions } from "react-native";
import { fitImageDimensions } from "#/data/upload/imageDimensions";

/** The width of what is beside a message: the padding of its row, the bubble's tail and the avatar. */
const BESIDE_MESSAGE = 98;
const MAX_HEIGHT = 300;

export const useMessageMaxWidth = (): number => useWindowDimensions().width - BESIDE_MESSAGE;

export function useMessagePictureSize(picture: Parameters<typeof fitImageDimensions>[0], minWidth = 50) {
  const maxWidth = useMessageMaxWidth();
  return fitImageDimensions(picture, {
    maxHeight: MAX_HEIGHT,
    maxWidth,
    minWidth: Math.min(minWidth, maxWidth),
  });
}
