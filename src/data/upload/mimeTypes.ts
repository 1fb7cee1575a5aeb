/** Drawings of buildings and machines, and scanned books, are named images too, but nothing here can show them. */
export const isImageMime = (mimeType: string | null | undefined): boolean =>
  /^image\/(?!.*(dwg|dxf|djvu))/i.test(mimeType ?? "");

/** An attachment that is a web link, not a file: the registered type for lists of addresses. */
export const isLinkMime = (mimeType: string | null | undefined): boolean =>
  /^text\/uri-list\b/i.test(mimeType ?? "");

/** Phones name no type for the pictures of their own camera. */
export const extractHeicMime = (fileName: string): string | undefined => {
  const extension = /\.(hei[cf])$/i.exec(fileName)?.[1];
  return extension && `image/${extension.toLowerCase()}`;
};
