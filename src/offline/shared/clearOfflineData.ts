import { deleteOfflineFolder } from "#/platform/offlineFolder";

/** At a sign-out: the next person must not find the last one's work. */
export const clearOfflineData = (): Promise<void> => deleteOfflineFolder();
