import { useRef } from "react";
import { addAppStateListener } from "#/platform/device/appState";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";

interface Options {
  /** The system may end an app that was put away. Half a number is no answer, though: a meter would take it. */
  savesWhenPutAway?: boolean;
}

/**
 * Editing also ends when the screen is left with the keyboard up, where a phone reports no blur. What was typed before
 * somebody else closed the row for changes goes out too: else it would pass for saved.
 */
export function useEditingEnd(
  editable: boolean,
  onEnd: () => void,
  { savesWhenPutAway = false }: Options = {},
) {
  const isTypedIn = useRef(false);
  const saveTyped = useMemoizedCallback(() => {
    if (!isTypedIn.current) return;
    isTypedIn.current = false;
    onEnd();
  });
  useDidMount(() => {
    const removeListener = savesWhenPutAway ? addAppStateListener(() => {}, saveTyped) : undefined;
    return () => {
      removeListener?.();
      saveTyped();
    };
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
