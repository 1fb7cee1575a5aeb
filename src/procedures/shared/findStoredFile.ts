interface Addressed {
  originalUrl?: string | null;
}

/**
 * The one among the stored files that was uploaded as `upload`. The service gives it an id of its own, and may add to
 * its address, which still names the upload.
 */
export const findStoredFile = <File extends Addressed>(
  stored: readonly File[] | null | undefined,
  upload: (Addressed & { fileId?: string | null }) | null | undefined,
): File | undefined =>
  stored?.find(({ originalUrl }) =>
    [upload?.originalUrl, upload?.fileId].some((name) => !!name && originalUrl?.includes(name)),
  );
