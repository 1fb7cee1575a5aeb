import { type RefObject, useEffect, useRef, useState } from "react";
import { Keyboard, type TextInput } from "react-native";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { RowTextInput, type RowTextInputProps } from "#/ui/inputs/RowTextInput";

interface Props extends RowTextInputProps {
  scrollViewRef?: RefObject<ScrollView | null>;
  /** What must stay in sight below the input, in points. */
  spaceBelow?: number;
}

/** A multi-line input that keeps itself in sight when the keyboard comes, and as it grows. */
export function GrowingInput({ scrollViewRef, spaceBelow = 0, inputRef, onFocus, onBlur, ...props }: Props) {
  const ownRef = useRef<TextInput>(null);
  const input = inputRef ?? ownRef;
  const [isFocused, setFocused] = useState(false);

  const reveal = useMemoizedCallback(() => {
    if (input.current && scrollViewRef?.current)
      scrollIntoSight(input.current, scrollViewRef.current, spaceBelow);
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    reveal();
    const keyboard = Keyboard.addListener("keyboardDidShow", reveal);
    return () => keyboard.remove();
  }, [isFocused, reveal]);

  return (
    <RowTextInput
      multiline
      {...props}
      inputRef={input}
      onLayout={() => isFocused && reveal()}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
    />
  );
}

function scrollIntoSight(input: TextInput, scrollView: ScrollView, spaceBelow: number): void {
  // Every scroll view has this method, but React Native's types don't name it.
  if (!("getInnerViewRef" in scrollView) || typeof scrollView.getInnerViewRef !== "function") return;
  const content = scrollView.getInnerViewRef();
  const frame = scrollView.getNativeScrollRef();
  frame?.measureInWindow((_x, frameTop, _width, frameHeight) =>
    input.measureInWindow((_x, top, _width, height) => {
      const room = frameHeight - height - spaceBelow;
      if (top - frameTop <= room) return;
      input.measureLayout(content, (_left, y) => scrollView.scrollTo({ y: y - room }));
    }),
  );
}
