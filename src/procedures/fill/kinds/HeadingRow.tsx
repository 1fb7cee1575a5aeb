import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { ThemedText } from "#/ui/text/ThemedText";

export const HeadingRow = ({ formItem, labelStyle }: KindRowProps) => (
  <ThemedText
    role="heading"
    aria-level={2}
    color="textDefault"
    size="Normal"
    weight="Medium"
    style={labelStyle}
  >
    {formItem.label}
  </ThemedText>
);
