import { Text } from "react-native";
import { type DueDate, formatDueDate } from "#/i18n/dueDates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";

interface Props {
  dueDate: DueDate;
}

export function LocalizedDueDate({ dueDate }: Props) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  return <Text>{formatDueDate(dueDate, { dateFormatLocale })}</Text>;
}
