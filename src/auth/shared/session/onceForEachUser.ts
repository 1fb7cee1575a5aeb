import { equal } from "@wry/equality";
import type { AuthUser } from "#/data/storage/AuthUser";

const guards = new Set<() => void>();

/** Every screen reports the signed-in user, but the action runs only when the record has changed. */
export function onceForEachUser(action: (authUser: AuthUser) => void): (authUser: AuthUser) => void {
  let last: AuthUser | undefined;
  guards.add(() => {
    last = undefined;
  });
  return (authUser) => {
    if (equal(last, authUser)) return;
    last = authUser;
    action(authUser);
  };
}

/** Called at a sign-out, so that the same person's next sign-in runs the actions again. */
export function forgetHandledUsers(): void {
  for (const forget of guards) forget();
}
