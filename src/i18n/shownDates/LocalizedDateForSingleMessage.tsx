import { Text } from "react-native";
import { type DateValue, formatForSingleMessage } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

interface Props {
  date: DateValue;
}

export function LocalizedDateForSingleMessage({ date }: Props) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{useAtThisMoment((now) => formatForSingleMessage(date, now, dateFormatLocale))}</Text>;
}
