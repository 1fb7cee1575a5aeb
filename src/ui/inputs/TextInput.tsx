import type { RefAttributes } from "react";
import { TextInput as PlatformTextInput, type TextInputProps } from "react-native";
import { useDrawn } from "#/platform/runtime/useDrawn";

export type TextInput = PlatformTextInput;

/** The platform's text field. Whoever hears that the typing has ended knows of the last letters. */
export const TextInput = ({
  onBlur,
  onSubmitEditing,
  ...props
}: TextInputProps & RefAttributes<TextInput>) => (
  <PlatformTextInput {...props} onBlur={useDrawn(onBlur)} onSubmitEditing={useDrawn(onSubmitEditing)} />
);
