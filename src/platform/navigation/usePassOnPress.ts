import { useEffect, useRef } from "react";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { useButtonPress } from "#/platform/navigation/useButtonPress";

/** The top bar is there before what answers its buttons, which hears of the last press as soon as it comes. */
export function usePassOnPress(componentId: string, isWaiting = true): void {
  const pressed = useRef<string>(undefined);
  useButtonPress(componentId, (buttonId) => {
    if (isWaiting) pressed.current = buttonId;
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    return () => {
      const buttonId = pressed.current;
      pressed.current = undefined;
      // The effects of what has come run after this one has ended.
      if (buttonId) queueMicrotask(() => emitNavigationEvent("buttonPressed", { buttonId, componentId }));
    };
  }, [componentId, isWaiting]);
}
