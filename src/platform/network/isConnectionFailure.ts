/** The errors of requests without an answer: ours and the phone's, and those of other libraries in each browser. */
const MESSAGES = ["Network request failed", "fetch failed", "Failed to fetch", "Load failed", "NetworkError"];

export const isConnectionFailure = (message: string): boolean =>
  MESSAGES.some((text) => message.includes(text));
