import { addAppStateListener, waitUntilActive } from "#/platform/device/appState";

let visits = 0;

/**
 * For the camera, another app's picker and the system's questions: Android shows each as an app of its own, and then tells
 * that the person has come back. Their answer may be there a moment before.
 */
export async function visitPicker<Picked>(pick: () => Promise<Picked>): Promise<Picked> {
  visits++;
  try {
    return await pick();
  } finally {
    void waitUntilActive().then(() => visits--);
  }
}

/** Calls the listener each time the person comes back to the app who was really gone; returns its remover. */
export const onReturn = (listener: () => void): (() => void) =>
  addAppStateListener(() => {
    if (visits === 0) listener();
  });
