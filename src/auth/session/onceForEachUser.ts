import { equal } from "@wry/equality";
import type { AuthUser } from "#/data/storage/AuthUser";

const guards = new Set<() => void>();

/** Every screen reports the signed-in user; the action runs only for a record that differs from the last one. */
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

/** At a sign-out: the same person's next sign-in counts again. */
export function forgetHandledUsers(): void {
  for (const forget of guards) forget();
}
