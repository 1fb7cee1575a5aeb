/*
 * Shows the schedule on which a work order repeats, and lets it be changed or cleared. It is
 * locked in two cases: when the work order is done, and when a later occurrence exists, to which
 * the row then links. The row needs a due date or a recurrence, and a toggle from the parent.
 */
import { StyleSheet } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { formatRecurrenceForActionRow2 } from "#/i18n/recurrence";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { PressableText } from "#/platform/controls/PressableText";
import { navigation } from "#/platform/navigation/navigation";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import {
  formatRepeatableWorkOrderTitle,
  type Occurrence,
} from "#/workorders/shared/form/formatRepeatableWorkOrderTitle";
import type { RowProps } from "#/workorders/shared/form/view/rowProps";

export interface RecurrenceRowProps {
  componentId: string;
  /** The latest occurrence of the work order, unless this is it. */
  lastWorkOrder?: Occurrence | null;
  onToggleRecurrence?: () => void;
}

export function RecurrenceRow({
  componentId,
  values: { dueDate, recurrence },
  defaultForm,
  errors,
  lastWorkOrder,
  onChange,
  onToggleRecurrence,
}: RecurrenceRowProps & RowProps) {
  const { t, i18n, labels } = useTexts();
  const locale = getAuthUserDateLocale(useAuthUserRole().user);
  // A recurrence without a due date still gets its row, so that its error can be seen and it can
  // be cleared.
  if (!(dueDate?.date || recurrence) || !onToggleRecurrence) return null;

  // Taken from the defaults, so a status changed only in the draft doesn't lock the schedule.
  const isDone = defaultForm.status === IWorkOrderStatus.Done;
  // Holds the later occurrence only if the draft repeats. Without a recurrence there is nothing to
  // point to, and a given lastWorkOrder doesn't lock the row.
  const latest = recurrence && lastWorkOrder;
  const isEditable = !isDone && !latest;

  function openLatest({ id }: Occurrence) {
    Analytics.trackEvent("WorkOrderDetails::GoToMostRecent");
    // The push is not waited for: nothing here depends on its end.
    void navigation.push(componentId, getWorkOrderDetails(id));
  }

  // The link to the latest occurrence comes before the notice for done work orders, so one that is
  // both done and outdated shows the link. If neither applies, this is false and no help is shown.
  const helpText = latest ? (
    <FieldInfoText>
      {t("work-orders-form::repeatabilityNotLatest", labels)}{" "}
      <PressableText role="link" style={styles.link} onPress={() => openLatest(latest)}>
        {formatRepeatableWorkOrderTitle(i18n, latest, locale)}
      </PressableText>
    </FieldInfoText>
  ) : (
    isDone && t("work-orders-form::repeatabilityCannotBeModified", labels)
  );

  // A locked row loses both its press and its reset, and removeSet tells the formatter that there
  // is nothing to set. The content is formatted with the due date, as the recurrence may be null
  // here.
  return (
    <ResettableSectionRow
      label={t("workOrders::schedule")}
      content={formatRecurrenceForActionRow2(i18n, recurrence, dueDate?.date, { removeSet: !isEditable })}
      textContentMaxLines={3}
      hasValue={!!recurrence}
      helpText={helpText}
      errorText={errors.recurrence}
      onPress={isEditable ? onToggleRecurrence : undefined}
      onReset={isEditable ? () => onChange({ recurrence: null }) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.textEmphasis, textDecorationLine: "underline" },
});
