import { useTranslation } from "#/i18n/i18n";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

interface Props extends ThemedTextProps {
  quantity: number;
  /** Below it the text has the colour of an error. */
  minimumQuantity?: number | null;
  includeAvailableSuffix?: boolean;
}

export function PartQuantityText({
  quantity,
  minimumQuantity,
  includeAvailableSuffix,
  color,
  ...text
}: Props) {
  const { t } = useTranslation();
  const isLow = typeof minimumQuantity === "number" && quantity < minimumQuantity;
  return (
    <ThemedText {...text} color={isLow ? "error" : color}>
      {includeAvailableSuffix
        ? t("parts::countUnitAvailable", { count: quantity })
        : `${quantity} ${t("parts::unit", { count: Math.abs(quantity) })}`}
    </ThemedText>
  );
}
