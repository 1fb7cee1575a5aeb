/*
 * Lets the person choose between Monday and Sunday as the first day of the week. The choice is
 * handed to the caller, which saves it and controls whether the sheet shows.
 */
import { IFirstDayOfWeek } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { ChoiceSheet } from "#/ui/sheets/ChoiceSheet";

interface Props {
  isShowing: boolean;
  /**
   * Null or undefined matches neither option.
   */
  currentFirstDayOfWeek?: IFirstDayOfWeek | null;
  onFirstDayChange: (day: IFirstDayOfWeek) => void;
  onHideSheet: () => void;
}

export function FirstDayOfWeekSheet({
  isShowing,
  currentFirstDayOfWeek,
  onFirstDayChange,
  onHideSheet,
}: Props) {
  const { t } = useTranslation();
  // The label keys count the days from Sunday as 0, so Monday is `day1`.
  return (
    <ChoiceSheet
      show={isShowing}
      title={t("dates::calendarFirstDayTitle")}
      selected={currentFirstDayOfWeek}
      options={[
        { value: IFirstDayOfWeek.Monday, label: t("dates::weekDays.day1") },
        { value: IFirstDayOfWeek.Sunday, label: t("dates::weekDays.day0") },
      ]}
      onChange={onFirstDayChange}
      onClose={onHideSheet}
    />
  );
}
