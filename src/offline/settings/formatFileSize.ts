import { MEGABYTE } from "#/offline/files/fileOperations";

export const formatFileSize = (bytes: number): string =>
  bytes > MEGABYTE ? `${(bytes / MEGABYTE).toFixed(1)} MB` : `${(bytes / 1024).toFixed(0)} KB`;
