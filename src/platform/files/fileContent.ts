/** A file as the body of a request. The system reads it while sending, so a large one never lies in memory. */
export const getFileContent = async (uri: string): Promise<XMLHttpRequestBodyInit> =>
  // React Native's requests take this in place of a body, which their types leave out.
  ({ uri }) as unknown as XMLHttpRequestBodyInit;
