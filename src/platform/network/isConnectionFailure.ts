/** What requests say that got no answer: the phone's `fetch`, its uploads, and browsers. */
const MESSAGES = ["fetch failed", "Network request failed", "Failed to fetch"];

export const isConnectionFailure = (message: string): boolean =>
  MESSAGES.some((text) => message.includes(text));
