import { createRef, type ReactNode, type RefObject, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { useIsCovered } from "#/platform/navigation/hooks";

interface Props {
  /** The screen that holds the input. */
  componentId: string;
  autoFocus?: boolean;
  children: (inputRef: RefObject<TextInput | null>) => ReactNode;
}

/** Hands out a reference for the screen's main input, and focuses it when the screen first shows. */
export function AutoFocusInputProvider({ componentId, autoFocus = false, children }: Props): ReactNode {
  const [inputRef] = useState(() => createRef<TextInput>());
  const isWaiting = useRef(autoFocus);
  const isCovered = useIsCovered(componentId);

  useEffect(() => {
    if (!isWaiting.current || isCovered) return;
    isWaiting.current = false;
    inputRef.current?.focus();
  }, [isCovered, inputRef]);

  return children(inputRef);
}
