import { useEffect, useEffectEvent } from "react";
import { getCurrentComponentScreen } from "#/platform/navigation/currentScreen";
import { onNavigationEvent } from "#/platform/navigation/events";

interface Handlers {
  onAppear?: () => void;
  onDisappear?: () => void;
}

/** Tells a screen when it comes into sight, and when it is covered or closed. */
export function useAppearance(componentId: string, { onAppear, onDisappear }: Handlers): void {
  const appear = useEffectEvent(() => onAppear?.());
  const disappear = useEffectEvent(() => onDisappear?.());
  useEffect(() => {
    let isVisible = false;
    const show = () => {
      if (!isVisible) appear();
      isVisible = true;
    };
    const hide = () => {
      if (isVisible) disappear();
      isVisible = false;
    };
    // The screen's code may have been loaded only after the screen appeared.
    if (getCurrentComponentScreen()?.componentId === componentId) show();
    const stopListening = [
      onNavigationEvent("componentDidAppear", (event) => event.componentId === componentId && show()),
      onNavigationEvent("componentDidDisappear", (event) => event.componentId === componentId && hide()),
    ];
    return () => {
      for (const stop of stopListening) stop();
      hide();
    };
  }, [componentId]);
}
