import { useEffect, useEffectEvent } from "react";
import { getCurrentComponentScreen } from "#/platform/navigation/currentScreen";
import { onNavigationEvent } from "#/platform/navigation/events";

interface Handlers {
  onAppear?: () => void;
  onDisappear?: () => void;
}

/** Tells a screen when it comes into sight and when it leaves it, also with everything else around it. */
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
    // Its code may have come after the screen itself.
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
