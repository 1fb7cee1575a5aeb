import type { RefAttributes } from "react";
import { TextInput as PlatformTextInput, type TextInputProps } from "react-native";
import { drawNow } from "#/platform/runtime/drawNow";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";

export type TextInput = PlatformTextInput;

/** The platform's text field. A busy phone delivers Enter together with the last letters: it finds them drawn. */
export function TextInput({ onSubmitEditing, ...props }: TextInputProps & RefAttributes<TextInput>) {
  const submit = useMemoizedCallback(onSubmitEditing ?? (() => {}));
  return (
    <PlatformTextInput
      {...props}
      onSubmitEditing={(event) => {
        drawNow();
        submit(event);
      }}
    />
  );
}
