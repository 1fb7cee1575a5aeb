import { File } from "expo-file-system";

/**
 * Fetches a file of the service. Unless somebody listens to the progress, the package reads it on the thread that all
 * requests of the app need: they would wait until it is whole.
 */
export const download = (url: string, file: File): Promise<File> =>
  File.downloadFileAsync(url, file, { idempotent: true, onProgress() {} });
