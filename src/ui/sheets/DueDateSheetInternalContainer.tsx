import { useState } from "react";
import type { IFirstDayOfWeek } from "#/data/schema.generated";
import { chooseDay, chooseTime, type DueDate, NO_DUE_DATE } from "#/ui/sheets/DueDate";
import { DueDateSheet } from "#/ui/sheets/DueDateSheet";

export interface DueDateSheetContainerProps {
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

interface Props extends DueDateSheetContainerProps {
  firstDayOfWeek?: IFirstDayOfWeek | null;
}

/** Holds the date while it is being chosen. */
export function DueDateSheetInternalContainer({
  dueDate,
  show,
  includeTime = true,
  includeCancel = false,
  onPick,
  onClear,
  ...sheet
}: Props) {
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
