import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { DueDateCalendar, type DueDateCalendarProps } from "#/ui/sheets/DueDateCalendar";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

interface Props extends DueDateCalendarProps {
  show: boolean;
  title?: string;
  cancelText?: string;
  /** Offered while there is a date. */
  onCancel?: (onCloseSheet: () => Promise<void>) => void;
  /** Called however the sheet was closed: dragging it down keeps the choice too. */
  onDone: () => void;
  onClose?: () => void;
}

export function DueDateSheet({ show, title, cancelText, onCancel, onDone, onClose, ...calendar }: Props) {
  const { t } = useTranslation();
  const hasDate = !!calendar.dueDate?.date;
  const heading = title || t("dates::dueDate");
  return (
    <ScrollingSheet
      label={heading}
      show={show}
      closeButton={null}
      followsEnd
      onClose={() => {
        onDone();
        onClose?.();
      }}
      renderHeader={({ onCloseSheet }) => (
        <SheetHeader
          title={heading}
          cancelText={cancelText}
          disabled={!hasDate}
          style={styles.header}
          onCancel={hasDate && onCancel ? () => onCancel(onCloseSheet) : undefined}
          onDone={() => void onCloseSheet()}
        />
      )}
    >
      {() => <DueDateCalendar {...calendar} />}
    </ScrollingSheet>
  );
}

const styles = StyleSheet.create({ header: { padding: 1.5 * baseUnit } });
