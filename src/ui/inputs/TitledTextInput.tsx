import type { ComponentProps } from "react";
import { Spacer } from "#/ui/containers/Spacer";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = ComponentProps<typeof BorderedTextInput> & { title: string };

/** An input with its title, and a gap above both. */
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
