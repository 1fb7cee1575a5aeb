import { useButtonPress } from "#/platform/navigation/useButtonPress";

/** Calls the handler whenever this button of the screen's top bar is pressed. */
export function useNavigationButtonPress(handler: () => void, componentId: string, buttonId: string): void {
  useButtonPress(componentId, (pressedId) => {
    if (pressedId === buttonId) handler();
  });
}
