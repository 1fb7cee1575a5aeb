import { equal } from "@wry/equality";
import { View } from "react-native";
import { IRecurrenceType } from "#/data/schema.generated";
import type { RecurrenceDraft } from "#/data/store/workOrderForm";
import type { DateFormatCode } from "#/i18n/dates";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { ListRow } from "#/ui/rows/ListRow";
import { lineAbove } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";
import { EditingSheet } from "#/workorders/shared/form/schedule/EditingSheet";
import { RecurrencePicker } from "#/workorders/shared/form/schedule/RecurrencePicker";
import { isCompleteRecurrence } from "#/workorders/shared/form/schedule/recurrenceRules";
import { useWorkingCopy } from "#/ui/sheets/useWorkingCopy";
import {
  formatRepeatableWorkOrderTitle,
  type Occurrence,
} from "#/workorders/shared/form/formatRepeatableWorkOrderTitle";

interface Props {
  show: boolean;
  /** The due date. */
  date?: string | null;
  dateFormatLocale: DateFormatCode;
  recurrence: RecurrenceDraft | null;
  /** If the next occurrence exists already, the schedule can only be changed there. */
  nextWorkOrder?: Occurrence | null;
  onPick: (recurrence: RecurrenceDraft) => void;
  onGoToNextWorkOrder: (next: Occurrence) => void;
  onClose: () => void;
}

export function RecurrenceSheet({
  show,
  date,
  dateFormatLocale,
  recurrence,
  nextWorkOrder,
  onPick,
  onGoToNextWorkOrder,
  onClose,
}: Props) {
  const { t, i18n } = useTranslation();
  const workOrder = useEntityLabels().workOrder.toLowerCase();
  const [chosen, setChosen] = useWorkingCopy<RecurrenceDraft>(
    show,
    recurrence ?? { type: IRecurrenceType.Daily },
  );

  return (
    <EditingSheet
      show={show}
      title={t("workOrders::schedule")}
      isDoneDisabled={!isCompleteRecurrence(chosen)}
      onDone={() => !nextWorkOrder && !equal(chosen, recurrence) && onPick(chosen)}
      onClose={onClose}
    >
      {(onCloseSheet) =>
        nextWorkOrder ? (
          <ListRow
            style={lineAbove}
            body={
              <View>
                <ThemedText color="textSupporting" size="Small">
                  {t("workOrders::actions.changeRepeatability", { workOrder })}
                </ThemedText>
                <ThemedText color="textDefault" size="Normal">
                  {formatRepeatableWorkOrderTitle(i18n, nextWorkOrder, dateFormatLocale)}
                </ThemedText>
              </View>
            }
            onPress={() => void onCloseSheet().then(() => onGoToNextWorkOrder(nextWorkOrder))}
          />
        ) : (
          <RecurrencePicker recurrence={chosen} former={recurrence} date={date} onChange={setChosen} />
        )
      }
    </EditingSheet>
  );
}
