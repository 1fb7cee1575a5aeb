import { Text } from "react-native";
import { type DateValue, formatForDetails, formatForSingleMessage, timeFromNow } from "#/i18n/dates";
import { type DueDate, formatDueDate } from "#/i18n/dueDates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

export function LocalizedDateDetails({ date }: { date: DateValue }) {
  const { userLocalizationInfo } = useLocalizationInformation();
  return <Text>{formatForDetails(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}

export function LocalizedDateForSingleMessage({ date }: { date: DateValue }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => formatForSingleMessage(date, now, dateFormatLocale))}</Text>;
}

export function LocalizedDueDate({ dueDate }: { dueDate: DueDate }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => formatDueDate(dueDate, now, dateFormatLocale))}</Text>;
}

export function LocalizedTimeFromNow({ date }: { date: DateValue }) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => timeFromNow(date, now, dateFormatLocale))}</Text>;
}
