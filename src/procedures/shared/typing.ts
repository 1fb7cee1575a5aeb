import { makeListeners } from "#/platform/runtime/makeListeners";

const done = makeListeners();
const forsaken = makeListeners();

/** Returns the remover. */
export const onTypingDone = done.add;

/** For texts whose author has probably gone. Returns the remover. */
export const onTypingForsaken = forsaken.add;

/** Commits what is being typed into a procedure, for a button that needs it: on devices, a press takes no focus. */
export const finishTyping = (): void => done.call();

export const finishForsakenTyping = (): void => forsaken.call();
