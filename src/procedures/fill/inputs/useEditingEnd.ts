import { useRef } from "react";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

/** Editing also ends when the screen is left with the keyboard up, where a phone reports no blur. */
export function useEditingEnd(onEnd: () => void) {
  const isTypedIn = useRef(false);
  useWillUnmount(() => {
    if (isTypedIn.current) onEnd();
  });
  return {
    markTyped() {
      isTypedIn.current = true;
    },
    end() {
      isTypedIn.current = false;
      onEnd();
    },
  };
}
