import type { ComponentProps } from "react";
import { useTranslation } from "#/i18n/i18n";
import { getNumberError, isNumberBegun } from "#/i18n/numbers";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";

interface Props extends ComponentProps<typeof BorderedTextInput> {
  /** As typed, or made by `showNumber`. */
  value: string;
  /** The function that will read it: `readNumber` by default. */
  read?: (text: string) => number | undefined;
}

/** Where a number is typed. What can't be read as one is told at once. */
export function NumberField({ read, ...input }: Props) {
  const { t } = useTranslation();
  const fault = isNumberBegun(input.value) ? null : getNumberError(t, input.value, read);
  return <BorderedTextInput {...input} errorText={fault ?? input.errorText} />;
}
