import { useEffect, useEffectEvent } from "react";
import { onNavigationEvent } from "#/platform/navigation/events";

/** Calls the handler whenever this button of the screen's top bar is pressed. */
export function useNavigationButtonPress(handler: () => void, componentId: string, buttonId: string): void {
  const press = useEffectEvent(handler);
  useEffect(
    () =>
      onNavigationEvent("buttonPressed", (event) => {
        if (event.componentId === componentId && event.buttonId === buttonId) press();
      }),
    [componentId, buttonId],
  );
}
