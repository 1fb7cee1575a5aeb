import { makeListeners } from "#/platform/runtime/makeListeners";

/** Called when the service has done what the person asked for. */
export const ownChanges = makeListeners();
