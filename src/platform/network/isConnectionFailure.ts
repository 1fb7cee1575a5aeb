/** The errors of requests without an answer, from the phone's `fetch`, its uploads, and browsers. */
const MESSAGES = ["fetch failed", "Network request failed", "Failed to fetch"];

export const isConnectionFailure = (message: string): boolean =>
  MESSAGES.some((text) => message.includes(text));
