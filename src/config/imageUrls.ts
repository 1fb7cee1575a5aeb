import { getEndpoints } from "#/config/endpoints";
import { device } from "#/platform/device/device";

let base = "";

/** Reads the image service's address anew; again after a switch of servers. */
export function initImgix(): void {
  base = getEndpoints().imgix;
}
initImgix();

export const isImgixUrl = (url: string): boolean => url.startsWith(base);

export const makeImgixUrl = ({ fileId }: { fileId: string }): string => `${base}/${fileId}`;

interface PictureSize {
  width: number;
  height: number;
  /** Takes the place of the screen's pixel ratio. */
  fixedRatio?: number;
}

/** Asks the image service for a picture of this size; local files come back unchanged. */
export function resizePictureExact(url: string, { width, height, fixedRatio }: PictureSize): string {
  if (!url.startsWith("http")) return url;
  const ratio = fixedRatio || device.pixelRatio || 1;
  const separator = url.includes("?") ? "&" : "?";
  return `${url}${separator}w=${Math.round(width * ratio)}&h=${Math.round(height * ratio)}`;
}

export const resizePicture = (url: string, size: number, fixedRatio?: number): string =>
  resizePictureExact(url, { width: size, height: size, fixedRatio });

interface StoredPicture {
  fileId: string;
  size: number;
}

/** Cropped to the face, with room around it. */
export const makeUserPictureUrl = ({ fileId, size }: StoredPicture): string =>
  resizePicture(`${makeImgixUrl({ fileId })}?fit=facearea&facepad=1.66`, size, 1);

export const makeSizedPictureUrl = ({ fileId, size }: StoredPicture): string =>
  resizePicture(makeImgixUrl({ fileId }), size, 1);
