import { useEffect, useEffectEvent } from "react";
import { onNavigationEvent } from "#/platform/navigation/events";

/** Calls the handler when a button of the component's top bar is pressed. */
export function useButtonPress(componentId: string, onPress: (buttonId: string) => void): void {
  const latest = useEffectEvent(onPress);
  useEffect(
    () =>
      onNavigationEvent("buttonPressed", (event) => {
        if (event.componentId === componentId) latest(event.buttonId);
      }),
    [componentId],
  );
}
