/*
 * Shows when the next reading is due and, once that has passed, switches to a danger style with
 * another label and date format. Lateness and date text both come from the current time, through
 * `useAtThisMoment`.
 */
import { type DueDate, formatDueDate, formatFormDueDate, isOverdue } from "#/i18n/dueDates";
import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";

export function NextReadingRow({ due }: { due: DueDate }) {
  const { t, labels } = useTexts();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  // Settled before the date, whose format depends on it: a late date is formatted without `now`, a
  // coming one with it.
  const isLate = useAtThisMoment((now) => isOverdue(due, now));
  const date = useAtThisMoment((now) =>
    isLate ? formatFormDueDate(due, dateFormatLocale) : formatDueDate(due, now, dateFormatLocale),
  );
  return (
    <SectionRow
      label={t(isLate ? "meters::readingOverdueNoDate" : "meters::nextReading", labels)}
      labelDanger={isLate}
      content={isLate ? <ThemedText color="danger">{date}</ThemedText> : date}
      contentIsText
      contentAccent
      textContentMaxLines={1}
    />
  );
}
