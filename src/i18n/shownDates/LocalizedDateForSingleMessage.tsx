import { Text } from "react-native";
import { type DateValue, formatForSingleMessage } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";

interface Props {
  date: DateValue;
}

export function LocalizedDateForSingleMessage({ date }: Props) {
  const { userLocalizationInfo } = useLocalizationInformation();
  return <Text>{formatForSingleMessage(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
