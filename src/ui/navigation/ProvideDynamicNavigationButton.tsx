import { type ReactNode, use } from "react";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { DynamicButtonsContext, type DynamicButton } from "#/ui/navigation/DynamicButtonsContext";

export interface DynamicButtonProps extends Omit<DynamicButton, "onPress"> {
  componentId: string;
  show: boolean;
  onPress?: () => void;
  /** Can be given instead of `onPress`: the screen that a press opens. */
  getLayout?: () => ComponentLayout;
  /** A function receives what a press does, or undefined while the button isn't shown. */
  children?: ReactNode | ((onPress?: () => void) => ReactNode);
}

/** Adds a button to the screen's top bar while its content is there and `show` is true. */
export function ProvideDynamicNavigationButton({
  componentId,
  id,
  makeButton,
  order,
  show,
  onPress,
  getLayout,
  children,
}: DynamicButtonProps) {
  const above = use(DynamicButtonsContext);
  const handlePress =
    onPress ?? (getLayout ? () => void navigation.push(componentId, getLayout()) : undefined);
  const press = show ? handlePress : undefined;
  const buttons = press ? [...above, { id, makeButton, order, onPress: press }] : above;
  return (
    <DynamicButtonsContext value={buttons}>
      {typeof children === "function" ? children(press) : children}
    </DynamicButtonsContext>
  );
}
