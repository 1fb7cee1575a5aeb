import { use } from "react";
import { Text } from "react-native";
import { type DateValue, timeFromNow } from "#/i18n/dates";
import { LocalizationContext } from "#/i18n/LocalizationContext";

interface Props {
  date: DateValue;
}

export function LocalizedTimeFromNow({ date }: Props) {
  const { userLocalizationInfo } = use(LocalizationContext);
  return <Text>{timeFromNow(date, userLocalizationInfo.dateFormatLocale)}</Text>;
}
