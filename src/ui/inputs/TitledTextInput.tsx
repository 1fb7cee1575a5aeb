import type { ComponentProps } from "react";
import { Spacer } from "#/ui/containers/Spacer";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = ComponentProps<typeof BorderedTextInput> & { title: string };

/** A field under its title, with the gap above it. */
export const TitledTextInput = ({ title, ...input }: Props) => (
  <>
    <Spacer />
    <ThemedText color="textDefault" size="Medium" weight="SemiBold">
      {title}
    </ThemedText>
    <Spacer.Small />
    <BorderedTextInput aria-label={title} {...input} />
  </>
);
