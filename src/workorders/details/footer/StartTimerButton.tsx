import { useTranslation } from "#/i18n/i18n";
import { Button } from "#/ui/controls/Button";
import { ClockIcon } from "#/ui/icons/actions";

export function StartTimerButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Button
      text={t("work-orders-details::actions.startTimer")}
      btnStyle="lightTheme"
      icon={ClockIcon}
      shadow
      sharesRow
      onPress={onPress}
    />
  );
}
