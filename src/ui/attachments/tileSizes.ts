import { getImageDimWithDefault } from "#/data/upload/imageDimensions";
import { shorterSide } from "#/platform/device/deviceClasses";

export const HORIZONTAL_PADDING = 4;
/** For tiles of other widths: subtract it from `ONE_COLUMN_IMAGE_WIDTH` once for each column. */
export const GUTTER_PADDING = 12;
export const ONE_COLUMN_IMAGE_WIDTH = Math.floor(shorterSide - 2 * HORIZONTAL_PADDING - 24);
export const TWO_COLUMNS_IMAGE_WIDTH = Math.floor(shorterSide / 2 - 2 * HORIZONTAL_PADDING - 12);

const MAX_WIDTH = 400;
const MAX_PORTRAIT_HEIGHT = 300;

interface PictureSize {
  width?: number | null;
  height?: number | null;
}

interface Box {
  width: number;
  height: number;
}

/** The size at which a picture is shown: in its own proportions, or 4:3 with `hasFixedRatio`. */
export function getDimensions(picture: PictureSize, maxWidth: number, hasFixedRatio = false): Box {
  const pictureWidth = getImageDimWithDefault(picture.width);
  const pictureHeight = getImageDimWithDefault(picture.height);
  if (!hasFixedRatio && pictureHeight > pictureWidth) {
    const height = Math.min(MAX_PORTRAIT_HEIGHT, maxWidth, pictureHeight);
    return { width: Math.round((height / pictureHeight) * pictureWidth), height };
  }
  const width = Math.min(MAX_WIDTH, maxWidth, pictureWidth);
  const height = hasFixedRatio ? 0.75 * width : (width / pictureWidth) * pictureHeight;
  return { width, height: Math.round(height) };
}
