import { makeListeners } from "#/platform/runtime/makeListeners";

const listeners = makeListeners<[isForsaken: boolean]>();

/** Returns the remover. */
export const onTypingDone = listeners.add;

/** Commits what is being typed into a procedure, for a button that needs it: on devices, a press takes no focus. */
export const finishTyping = (): void => listeners.call(false);

/** The same for texts whose author has probably gone. */
export const finishForsakenTyping = (): void => listeners.call(true);
