import { areScreensTakenAway } from "#/layouts/roots";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * Drops a stored draft when its form closes. If a maintenance or another organization took the form away, the draft
 * stays in the store, and the form shows it when it is opened again.
 */
export const useDropDraft = (drop: () => void): void =>
  useWillUnmount(() => {
    if (!areScreensTakenAway()) drop();
  });
