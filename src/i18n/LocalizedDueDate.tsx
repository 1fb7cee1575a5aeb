import { use } from "react";
import { Text } from "react-native";
import { type DueDate, formatDueDate } from "#/i18n/dueDates";
import { LocalizationContext } from "#/i18n/LocalizationContext";

interface Props {
  dueDate: DueDate;
}

export function LocalizedDueDate({ dueDate }: Props) {
  const { dateFormatLocale } = use(LocalizationContext).userLocalizationInfo;
  return <Text>{formatDueDate(dueDate, { dateFormatLocale })}</Text>;
}
