import { onNavigationEvent } from "#/platform/navigation/events";

interface CurrentScreen {
  componentId: string;
  componentName: string;
}

let current: CurrentScreen | null = null;

onNavigationEvent("componentDidAppear", (screen) => {
  current = screen;
});

/** The component that came into sight last, whatever its kind; null before the first. */
export const getCurrentComponentScreen = (): CurrentScreen | null => current;
