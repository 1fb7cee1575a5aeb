let latest = Promise.resolve();

/** Resolves when no root is being chosen: a screen that opens before would vanish with the old root. */
export const waitForRoot = (): Promise<void> => latest;

export function beginRootChoice(choice: Promise<void>): Promise<void> {
  latest = choice;
  return choice;
}
