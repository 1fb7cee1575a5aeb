import { isConnectionFailure } from "#/platform/network/isConnectionFailure";

export const isNetworkError = (error: Error): boolean => isConnectionFailure(error.message);

export const isAuthorizationError = (error: Error): boolean => /status code 401/i.test(error.message);

export const offlineUserErrorMessage = "This operation is invalid while offline";
