import { Text } from "react-native";
import { timeFromNow2 } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

/** "3 days ago". */
export function TimeAgo({ date }: { date: string }) {
  const { t, i18n } = useTranslation();
  const distance = useAtThisMoment((now) => timeFromNow2(i18n, date, now));
  return <Text>{t("dates::timeAgo", { time: distance })}</Text>;
}
