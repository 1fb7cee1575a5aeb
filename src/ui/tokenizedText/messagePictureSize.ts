import { Dimensions } from "react-native";
import { fitImageDimensions } from "#/data/upload/imageDimensions";

/** What lies beside a message: the paddings of its row, the bubble's tail and the avatar. */
const BESIDE_MESSAGE = 98;
const MAX_HEIGHT = 300;

export const getMessageMaxWidth = (): number => Dimensions.get("window").width - BESIDE_MESSAGE;

export const getMessagePictureSize = (picture: Parameters<typeof fitImageDimensions>[0], minWidth = 50) => {
  const maxWidth = getMessageMaxWidth();
  return fitImageDimensions(picture, {
    maxHeight: MAX_HEIGHT,
    maxWidth,
    minWidth: Math.min(minWidth, maxWidth),
  });
};
