/** What the browser and the phone say when no answer came. */
export const isNetworkError = (error: Error): boolean =>
  error.message.includes("Network request failed") || error.message.includes("Failed to fetch");

export const isAuthorizationError = (error: Error): boolean => /status code 401/i.test(error.message);

export const offlineUserErrorMessage = "This operation is invalid while offline";
