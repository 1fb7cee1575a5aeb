import { areScreensTakenAway } from "#/layouts/roots";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * A stored draft goes when its form is closed. Those of forms that were taken away wait in the store, and the form takes
 * them up when it is opened again.
 */
export const useDropDraft = (drop: () => void): void =>
  useWillUnmount(() => {
    if (!areScreensTakenAway()) drop();
  });
