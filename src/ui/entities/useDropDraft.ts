import { getCurrentRootHandlerName } from "#/layouts/roots";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * A stored draft goes when its form is closed. A maintenance closes forms that nobody has finished: theirs wait in the
 * store, and the form takes them up when it is opened again.
 */
export const useDropDraft = (drop: () => void): void =>
  useWillUnmount(() => {
    if (getCurrentRootHandlerName() !== "MAINTENANCE") drop();
  });
