import { createRef, type ReactNode, type RefObject, useEffect, useState } from "react";
import type { TextInput } from "react-native";
import { getCurrentComponentScreen } from "#/platform/navigation/currentScreen";
import { onNavigationEvent } from "#/platform/navigation/events";

interface Props {
  /** The screen that holds the input. */
  componentId: string;
  autoFocus?: boolean;
  children: (inputRef: RefObject<TextInput | null>) => ReactNode;
}

/** Focuses the input once its screen has appeared. Before that, the keyboard would make the animation stutter. */
export function AutoFocusInputProvider({ componentId, autoFocus = false, children }: Props) {
  const [input] = useState(() => createRef<TextInput>());
  useEffect(() => {
    if (!autoFocus) return undefined;
    if (getCurrentComponentScreen()?.componentId === componentId) {
      input.current?.focus();
      return undefined;
    }
    const stop = onNavigationEvent("componentDidAppear", (screen) => {
      if (screen.componentId !== componentId) return;
      stop();
      input.current?.focus();
    });
    return stop;
  }, [componentId, autoFocus, input]);
  return children(input);
}
