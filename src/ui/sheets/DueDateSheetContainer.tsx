import { useState } from "react";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { chooseDay, chooseTime, type DueDate, NO_DUE_DATE } from "#/ui/sheets/DueDate";
import { DueDateSheet } from "#/ui/sheets/DueDateSheet";

interface Props {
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
  /** Called when the sheet has closed, if the person has chosen anything; null if they have taken the date away. */
  onPick: (dueDate: DueDate | null) => void;
  onClose?: () => void;
}

/** Holds the date while it is being chosen. Who only looks at it leaves alone what others make of it meanwhile. */
export function DueDateSheetContainer({
  dueDate,
  show,
  includeTime = true,
  includeCancel = false,
  onPick,
  ...sheet
}: Props) {
  const { firstDayOfWeek } = useLocalizationInformation().userLocalizationInfo;
  const [picked, setPicked] = useState<DueDate>();
  const [wasShown, setWasShown] = useState(show);
  if (show !== wasShown) {
    setWasShown(show);
    if (show) setPicked(undefined);
  }
  const shown = picked ?? { ...NO_DUE_DATE, ...dueDate };
  return (
    <DueDateSheet
      {...sheet}
      show={show}
      dueDate={shown}
      firstDayOfWeek={firstDayOfWeek}
      onDateChange={(day) => setPicked(chooseDay(shown, day))}
      onTimeChange={includeTime ? (time) => setPicked(chooseTime(shown, time)) : undefined}
      onCancel={
        includeCancel
          ? (onCloseSheet) => {
              setPicked(NO_DUE_DATE);
              void onCloseSheet();
            }
          : undefined
      }
      onDone={() => picked && onPick(picked.date ? picked : null)}
    />
  );
}
