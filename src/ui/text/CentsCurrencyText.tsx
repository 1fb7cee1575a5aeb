import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** In cents. */
  amount: number;
  /** Takes its colour from the text around it. */
  applyCustomStyle?: boolean;
}

/** An amount in the organization's currency. */
export function CentsCurrencyText({ amount, applyCustomStyle = false }: Props) {
  const localization = useLocalizationInformation();
  return (
    <ThemedText color={applyCustomStyle ? undefined : "textDefault"}>
      {formatCentsCurrency(amount, localization)}
    </ThemedText>
  );
}
