import { createContext } from "react";
import type { BarButton } from "#/platform/navigation/types";

export interface DynamicButton {
  id: string;
  /** Gives undefined where the platform has no such button in the top bar. */
  makeButton: (id: string) => BarButton | undefined;
  /** The highest stands outermost. If it is absent or 0, the position in the list counts. */
  order?: number;
  onPress: () => void;
}

/** The top-bar buttons of a screen, in the order in which their providers are nested, outermost first. */
export const DynamicButtonsContext = createContext<readonly DynamicButton[]>([]);

export const makeRightButtons = (buttons: readonly DynamicButton[]): BarButton[] =>
  buttons
    .map((button, position) => ({ ...button, order: button.order || position }))
    .toSorted((a, b) => b.order - a.order)
    .map(({ id, makeButton }) => makeButton(id))
    .filter((button) => button !== undefined);
