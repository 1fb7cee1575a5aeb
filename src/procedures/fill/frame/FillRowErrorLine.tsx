import { useTranslation } from "#/i18n/i18n";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

export function FillRowErrorLine({ errorText, onRetry }: KindRowProps) {
  const { t } = useTranslation();
  if (!errorText) return null;
  return (
    <Touchable hitSlop={4} onPress={onRetry}>
      <ThemedText color="error" size="Smaller" weight="SemiBold">
        {t("procedures-details::formError.errorWhileUpdating", { errorText })}
      </ThemedText>
    </Touchable>
  );
}
