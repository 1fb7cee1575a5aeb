/** The errors of requests without an answer: ours and the phone's, and those of other libraries in each browser. */
const MESSAGES = [
  "Network request failed",
  "fetch failed",
  "Failed to fetch",
  "Load failed",
  "NetworkError",
  // Android hands over half an answer as if it were whole when the connection breaks in the middle.
  "JSON Parse error",
];

export const isConnectionFailure = (message: string): boolean =>
  MESSAGES.some((text) => message.includes(text));
