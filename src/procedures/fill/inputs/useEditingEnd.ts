import { useRef } from "react";
import { noteUntilAnswered } from "#/data/graphql/late/cutOff";
import { afterRelease } from "#/platform/controls/afterRelease";
import { addAppStateListener, waitUntilActive } from "#/platform/device/appState";
import { onTypingDone, onTypingForsaken } from "#/procedures/shared/typing";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

interface Options {
  /** For texts, since the system may end an app in the background. Half a number would pass for a reading. */
  savesWhenPutAway?: boolean;
}

/**
 * Calls `onEnd` when the person has finished typing: at a blur, at `finishTyping`, or when
 * the screen closes with the keyboard up, where phones report no blur. A field in which nothing was typed never calls it.
 * One that has become read-only meanwhile does: what was typed would look saved.
 */
export function useEditingEnd(onEnd: () => void, { savesWhenPutAway = false }: Options = {}) {
  const isTypedIn = useRef(false);
  const saveTyped = useMemoizedCallback(() => {
    if (!isTypedIn.current) return;
    isTypedIn.current = false;
    onEnd();
  });
  useDidMount(() => {
    // If the system ends the app there, the next start says that something may not have arrived.
    const noteTyped = () =>
      isTypedIn.current && void noteUntilAnswered(waitUntilActive().then(() => ({ success: true })));
    const removers = [
      onTypingDone(saveTyped),
      addAppStateListener(() => {}, savesWhenPutAway ? saveTyped : noteTyped),
    ];
    if (savesWhenPutAway) removers.push(onTypingForsaken(saveTyped));
    return () => {
      for (const remove of removers) remove();
      saveTyped();
    };
  });
  return {
    markTyped() {
      isTypedIn.current = true;
    },
    end: () => afterRelease(saveTyped),
  };
}
