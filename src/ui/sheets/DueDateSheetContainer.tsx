import { useState } from "react";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { chooseDay, chooseTime, type DueDate, NO_DUE_DATE } from "#/ui/sheets/DueDate";
import { DueDateSheet } from "#/ui/sheets/DueDateSheet";

interface Props {
  /** Read each time the sheet opens. */
  dueDate: Partial<DueDate> | null;
  show: boolean;
  title?: string;
  cancelText?: string;
  timeLabel?: string;
  dateFormatLocale?: string | null;
  /** true by default. */
  includeTime?: boolean;
  /** Lets the person take the date away. */
  includeCancel?: boolean;
  /** Called when the sheet has closed; null without a date. */
  onPick: (dueDate: DueDate | null) => void;
  /** Called when the person removes the date. `onPick` alone can't tell that from a sheet closed without a date. */
  onClear?: () => void;
  onClose?: () => void;
}

/** Holds the date while it is being chosen. */
export function DueDateSheetContainer({
  dueDate,
  show,
  includeTime = true,
  includeCancel = false,
  onPick,
  onClear,
  ...sheet
}: Props) {
  const { firstDayOfWeek } = useLocalizationInformation().userLocalizationInfo;
  const [chosen, setChosen] = useState<DueDate>({ ...NO_DUE_DATE, ...dueDate });
  const [wasShown, setWasShown] = useState(show);
  if (show !== wasShown) {
    setWasShown(show);
    if (show) setChosen({ ...NO_DUE_DATE, ...dueDate });
  }
  return (
    <DueDateSheet
      {...sheet}
      show={show}
      dueDate={chosen}
      firstDayOfWeek={firstDayOfWeek}
      onDateChange={(day) => setChosen(chooseDay(chosen, day))}
      onTimeChange={includeTime ? (time) => setChosen(chooseTime(chosen, time)) : undefined}
      onCancel={
        includeCancel
          ? (onCloseSheet) => {
              setChosen(NO_DUE_DATE);
              onClear?.();
              void onCloseSheet();
            }
          : undefined
      }
      onDone={() => onPick(chosen.date ? chosen : null)}
    />
  );
}
