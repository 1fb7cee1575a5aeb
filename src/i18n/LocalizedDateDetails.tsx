import { use } from "react";
import { Text } from "react-native";
import { type DateValue, formatForDetails } from "#/i18n/dates";
import { LocalizationContext } from "#/i18n/LocalizationContext";

interface Props {
  date: DateValue;
}

export function LocalizedDateDetails({ date }: Props) {
  const { userLocalizationInfo } = use(LocalizationContext);
  return <Text>{formatForDetails(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
