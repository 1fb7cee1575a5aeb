import { Text } from "react-native";
import { type DateValue, formatForDetails } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";

export function LocalizedDateDetails({ date }: { date: DateValue }) {
  const { userLocalizationInfo } = useLocalizationInformation();
  return <Text>{formatForDetails(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
