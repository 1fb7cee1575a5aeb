import { File } from "expo-file-system";

/** A file as the body of a request. The system reads it while sending, so a large one never lies in memory. */
export const getFileContent = async (uri: string): Promise<XMLHttpRequestBodyInit> =>
  // React Native's requests take this in place of a body, which their types leave out.
  ({ uri }) as unknown as XMLHttpRequestBodyInit;

/** False once the system has emptied the place where the file lay. */
export const hasFileContent = async (uri: string): Promise<boolean> => new File(uri).exists;
