let latest = Promise.resolve();

/** Resolves when no root is being chosen: whatever opens before that goes with the old one. */
export const waitForRoot = (): Promise<void> => latest;

export function beginRootChoice(choice: Promise<void>): Promise<void> {
  latest = choice;
  return choice;
}
