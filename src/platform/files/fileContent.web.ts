import { readBrowserFile } from "#/platform/files/browserFiles";

/** The browser's blobs are handles: their content stays where it is until it is sent. */
export const getFileContent: (uri: string) => Promise<XMLHttpRequestBodyInit> = readBrowserFile;
