import { createContext } from "react";
import type { BarButton } from "#/platform/navigation/types";

export interface DynamicButton {
  id: string;
  /** Nothing where the platform has no such button. */
  makeButton: (id: string) => BarButton | undefined;
  /** The highest stands outermost. Without one, or with 0, it is the position in the list. */
  order?: number;
  onPress: () => void;
}

/** The top-bar buttons of a screen, from the outermost contributor to the innermost. */
export const DynamicButtonsContext = createContext<readonly DynamicButton[]>([]);

export const makeRightButtons = (buttons: readonly DynamicButton[]): BarButton[] =>
  buttons
    .map((button, position) => ({ ...button, order: button.order || position }))
    .toSorted((a, b) => b.order - a.order)
    .map(({ id, makeButton }) => makeButton(id))
    .filter((button) => button !== undefined);
