import { Text } from "react-native";
import { type DateValue, formatForDetails } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";

interface Props {
  date: DateValue;
}

export function LocalizedDateDetails({ date }: Props) {
  const { userLocalizationInfo } = useLocalizationInformation();
  return <Text>{formatForDetails(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
