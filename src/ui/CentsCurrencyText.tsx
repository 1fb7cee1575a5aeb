import { use } from "react";
import { LocalizationContext } from "#/i18n/LocalizationContext";
import { formatCentsCurrency } from "#/i18n/money";
import { ThemedText } from "#/ui/ThemedText";

interface Props {
  /** In cents. */
  amount: number;
  /** Takes its looks from the text around it. */
  applyCustomStyle?: boolean;
}

/** An amount in the organization's currency. */
export function CentsCurrencyText({ amount, applyCustomStyle = false }: Props) {
  const localization = use(LocalizationContext);
  return (
    <ThemedText color={applyCustomStyle ? undefined : "textDefault"}>
      {formatCentsCurrency(amount, localization)}
    </ThemedText>
  );
}
