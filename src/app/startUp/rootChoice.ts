import { getTree, subscribeToTree } from "#/platform/navigation/navigation";

let latest = Promise.resolve();

/** Android tells of a notification before it opens the window that the notification brings. */
const waitForWindow = () =>
  new Promise<void>((resolve) => {
    if (getTree().root) return resolve();
    const remove = subscribeToTree(() => {
      if (!getTree().root) return;
      remove();
      resolve();
    });
  });

/** Resolves when a root is shown and no other is being chosen: a screen that opens before would vanish with the old one. */
export async function waitForRoot(): Promise<void> {
  await waitForWindow();
  await latest;
}

export function beginRootChoice(choice: Promise<void>): Promise<void> {
  latest = choice;
  return choice;
}
