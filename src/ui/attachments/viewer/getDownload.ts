import { isImgixUrl } from "#/config/imageUrls";
import { isAndroid } from "#/platform/device/device";

interface Download {
  address: string;
  extension: string;
}

/**
 * How to fetch a picture for the photo album. Android's album shows no HEIC: the image service turns such pictures into
 * PNG, and others can't be saved.
 */
export function getDownload(address: string): Download | null {
  const extension = /\.(\w{1,5})(?=$|\?)/.exec(address)?.[1] ?? "png";
  if (!isAndroid || extension.toUpperCase() !== "HEIC") return { address, extension };
  if (!isImgixUrl(address)) return null;
  return { address: `${address}${address.includes("?") ? "&" : "?"}fm=png`, extension: "png" };
}
