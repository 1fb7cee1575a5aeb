import { Text } from "react-native";
import { type DateValue, formatForSingleMessage } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

export function LocalizedDateForSingleMessage({ date }: { date: DateValue }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => formatForSingleMessage(date, now, dateFormatLocale))}</Text>;
}
