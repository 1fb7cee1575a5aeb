import { Text } from "react-native";
import { type DateValue, timeFromNow } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

export function LocalizedTimeFromNow({ date }: { date: DateValue }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => timeFromNow(date, now, dateFormatLocale))}</Text>;
}
