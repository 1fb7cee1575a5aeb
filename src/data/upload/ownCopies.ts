import { makeImgixUrl } from "#/config/imageUrls";

/** Where the files that were uploaded since the start lie on the device, by their address at the image service. */
const copies = new Map<string, string>();

export const noteOwnCopy = (fileId: string, uri: string): void =>
  void copies.set(makeImgixUrl({ fileId }), uri);

/** Spares people on a slow line the download of a picture that they have just taken. `address` may ask for any size. */
export const getOwnCopy = (address: string): string | undefined => copies.get(address.replace(/\?.*/, ""));
