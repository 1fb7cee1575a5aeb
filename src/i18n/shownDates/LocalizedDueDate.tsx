import { Text } from "react-native";
import { type DueDate, formatDueDate } from "#/i18n/dueDates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

export function LocalizedDueDate({ dueDate }: { dueDate: DueDate }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => formatDueDate(dueDate, now, dateFormatLocale))}</Text>;
}
