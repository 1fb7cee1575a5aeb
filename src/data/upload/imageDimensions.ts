import { device } from "#/platform/device/device";

/** For pictures whose size nobody stored. */
export const getImageDimWithDefault = (dimension: number | null | undefined): number => dimension || 200;

const toPoints = (dimension: number | null | undefined) =>
  Math.max(1, Math.round(getImageDimWithDefault(dimension) / device.pixelRatio));

interface Limits {
  maxHeight: number;
  maxWidth: number;
  minWidth?: number;
}

/** The size at which to show a picture, in layout points. Its own size is in pixels. */
export function fitImageDimensions(
  image: { width?: number | null; height?: number | null },
  { maxHeight, maxWidth, minWidth = 0 }: Limits,
): { width: number; height: number } {
  const ownWidth = toPoints(image.width);
  const ownHeight = toPoints(image.height);
  const width = Math.min(maxWidth, Math.max(ownWidth, minWidth));
  const height = (width * ownHeight) / ownWidth;
  if (height <= maxHeight) return { width, height };

  const scaledWidth = (width * maxHeight) / height;
  return scaledWidth < minWidth
    ? { width: minWidth, height: (height * minWidth) / width }
    : { width: scaledWidth, height: maxHeight };
}
