import { use } from "react";
import { Text } from "react-native";
import { type DateValue, formatForSingleMessage } from "#/i18n/dates";
import { LocalizationContext } from "#/i18n/LocalizationContext";

interface Props {
  date: DateValue;
}

export function LocalizedDateForSingleMessage({ date }: Props) {
  const { userLocalizationInfo } = use(LocalizationContext);
  return <Text>{formatForSingleMessage(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
