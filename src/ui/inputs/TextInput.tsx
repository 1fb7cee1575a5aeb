import type { RefAttributes } from "react";
import { TextInput as PlatformTextInput, type TextInputProps } from "react-native";
import { toPlainLine } from "#/i18n/strings";
import { useDrawn } from "#/platform/runtime/useDrawn";

export type TextInput = PlatformTextInput;

/**
 * The platform's text field. Whoever hears that the typing has ended knows of the last letters. Where there is one line, a
 * pasted text brings no more than a keyboard would type.
 */
export const TextInput = ({
  onBlur,
  onSubmitEditing,
  onChangeText,
  ...props
}: TextInputProps & RefAttributes<TextInput>) => (
  <PlatformTextInput
    {...props}
    onBlur={useDrawn(onBlur)}
    onSubmitEditing={useDrawn(onSubmitEditing)}
    onChangeText={props.multiline ? onChangeText : (text) => onChangeText?.(toPlainLine(text))}
  />
);
