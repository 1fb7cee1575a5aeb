import { readBrowserFile } from "#/platform/browserFiles";

/** The browser's blobs are handles: their content stays where it is until it is sent. */
export const getFileContent: (uri: string) => Promise<XMLHttpRequestBodyInit> = readBrowserFile;
