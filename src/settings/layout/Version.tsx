import { versionString } from "#/config/appVersion";
import { useTranslation } from "#/i18n/i18n";
import { ThemedText } from "#/ui/text/ThemedText";

export function Version() {
  const { t } = useTranslation();
  return (
    <ThemedText color="textSupporting" size="Smaller" textAlign="center">
      {t("account-settings::version", { version: versionString })}
    </ThemedText>
  );
}
