type Url = string | null | undefined;

/** Whether a file that was uploaded to this address is among the stored ones. The service may have added to the address. */
export const isStoredFile = (
  url: Url,
  stored: readonly { originalUrl?: Url }[] | null | undefined,
): boolean => !!url && !!stored?.some(({ originalUrl }) => originalUrl?.startsWith(url));
