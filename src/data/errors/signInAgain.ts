import { appActions } from "#/data/appActions";

/**
 * For whoever is told that their session has expired. What they haven't sent waits for them, even if the service has
 * accepted the session again since.
 */
export const signInAgain = (): void => void appActions.logout("signInAgain", { isAutomatic: true });
