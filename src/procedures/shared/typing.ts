import { makeListeners } from "#/platform/runtime/makeListeners";

const listeners = makeListeners();

/** Returns the remover. */
export const onTypingDone = listeners.add;

/** Commits what is being typed into a procedure, for a button that needs it: on devices, a press takes no focus. */
export const finishTyping = (): void => listeners.call();
