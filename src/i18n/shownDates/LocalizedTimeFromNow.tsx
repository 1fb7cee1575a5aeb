import { Text } from "react-native";
import { type DateValue, timeFromNow } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";

interface Props {
  date: DateValue;
}

export function LocalizedTimeFromNow({ date }: Props) {
  const { userLocalizationInfo } = useLocalizationInformation();
  return <Text>{timeFromNow(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
