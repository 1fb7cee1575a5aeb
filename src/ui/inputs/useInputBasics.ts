import { type RefObject, useEffect, useRef, useState } from "react";
import type { BlurEvent, FocusEvent, TextInput, TextInputProps } from "react-native";
import { onKeyboardHidden } from "#/platform/controls/keyboard";
import { isAndroid } from "#/platform/device/device";
import { updateWorkstationActivity } from "#/session/workstationActivity";
import { Colors } from "#/theme/Colors";
import { CHAR_BEFORE_LIMIT, getCharacterLimitState } from "#/ui/inputs/characterLimits";

export interface BasicInputProps extends TextInputProps {
  inputRef?: RefObject<TextInput | null>;
  /** A soft limit: the last characters before it are counted down. `maxLength` is a hard one. */
  warningLength?: number;
  /** When the keyboard is hidden, the input loses the focus too, and no longer looks as if somebody were typing. */
  androidBlurOnKeyboardDismiss?: boolean;
}

/** What `BorderedTextInput` and `RowTextInput` share: focus, counter and the record of activity. */
export function useInputBasics({
  inputRef,
  warningLength,
  androidBlurOnKeyboardDismiss,
  onChangeText,
  onFocus,
  onBlur,
  ...rest
}: BasicInputProps) {
  const [isFocused, setFocused] = useState(false);
  const ownRef = useRef<TextInput>(null);
  const ref = inputRef ?? ownRef;

  const [blursWithKeyboard] = useState(isAndroid && androidBlurOnKeyboardDismiss);
  useEffect(() => {
    if (!blursWithKeyboard) return undefined;
    return onKeyboardHidden(() => {
      if (ref.current?.isFocused()) ref.current.blur();
    });
  }, [blursWithKeyboard, ref]);

  const { displayCharacterLimit, charsLeft } = getCharacterLimitState(rest.value, {
    maxLength: warningLength,
    warningLength: CHAR_BEFORE_LIMIT,
  });

  const input: TextInputProps & { ref: typeof ref } = {
    underlineColorAndroid: "transparent",
    selectionColor: Colors.accent,
    placeholderTextColor: Colors.textSupporting,
    editable: true,
    ...rest,
    // Android does it again when the field is next laid out: the second digit would replace the first.
    selectTextOnFocus: rest.selectTextOnFocus && !isFocused,
    ref,
    onChangeText: (text) => {
      updateWorkstationActivity();
      onChangeText?.(text);
    },
    onFocus: (event: FocusEvent) => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: (event: BlurEvent) => {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return { isFocused, input, charsLeft: displayCharacterLimit ? charsLeft : undefined };
}
