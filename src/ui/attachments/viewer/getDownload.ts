import { isImgixUrl } from "#/config/imageUrls";
import { isAndroid } from "#/platform/device/device";

interface Download {
  address: string;
  extension: string;
}

/**
 * Where to download a picture for the photo album. Android's album can't show HEIC, so the image service converts such
 * pictures to PNG. If a picture isn't stored there, the result is null: it can't be saved.
 */
export function getDownload(address: string): Download | null {
  const extension = /\.(\w{1,5})(?=$|\?)/.exec(address)?.[1] ?? "png";
  if (!isAndroid || extension.toUpperCase() !== "HEIC") return { address, extension };
  if (!isImgixUrl(address)) return null;
  return { address: `${address}${address.includes("?") ? "&" : "?"}fm=png`, extension: "png" };
}
