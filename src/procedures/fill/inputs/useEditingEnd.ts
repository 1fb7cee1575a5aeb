import { useRef } from "react";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/**
 * Editing also ends when the screen is left with the keyboard up, where a phone reports no blur. What was typed before
 * somebody else closed the row for changes goes out too: else it would pass for saved.
 */
export function useEditingEnd(editable: boolean, onEnd: () => void) {
  const isTypedIn = useRef(false);
  useWillUnmount(() => {
    if (isTypedIn.current) onEnd();
  });
  return {
    markTyped() {
      isTypedIn.current = true;
    },
    end() {
      const wasTypedIn = isTypedIn.current;
      isTypedIn.current = false;
      if (editable || wasTypedIn) onEnd();
    },
  };
}
