/*
 * Builds up to three rows, for status, due date and people, and hands them to `DetailsSection`. A
 * row that doesn't apply is a falsy value, which the section leaves out, and without rows there is
 * no card. What depends on the clock goes through `useAtThisMoment`, the rest comes straight from
 * the work order.
 */
import { IWorkOrderStatus } from "#/data/schema.generated";
import { formatCalendarWithTime } from "#/i18n/dates";
import { isWorkOrderOverdue } from "#/i18n/dueDates";
import { useTexts } from "#/i18n/entityLabels";
import { LocalizedDueDate } from "#/i18n/shownDates/localizedDates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { ExpandableTextBlock } from "#/ui/details/ExpandableTextBlock";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";
import type { DetailsLinks } from "#/workorders/details/useDetailsLinks";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getAssignees } from "#/workorders/shared/getAssignees";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";

type Props = Pick<DetailsLinks, "onGoToAssignees" | "onGoToInviteAssign"> & { workOrder: DetailedWorkOrder };

/** When the work order is due, and who is to do it. */
export function KeyFieldsCard({ workOrder, onGoToAssignees, onGoToInviteAssign }: Props) {
  const { t, labels } = useTexts();
  const myId = useAuthUserRole().user?.id;
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const { status, statusVariant, startDate } = workOrder;
  const dueDate = getDueDate(workOrder);
  const isOverdue = useAtThisMoment((now) => isWorkOrderOverdue(status, dueDate, now));
  // False without a start date, and also once the start has been reached, as the comparison is
  // strict.
  const startsLater = useAtThisMoment((now) => !!startDate && new Date(startDate) > now);
  const people = getAssignees(workOrder, myId);

  // Stands in for the status buttons, which `WorkOrderDetailsView` shows under the opposite
  // condition. The status is thus not on the screen twice.
  const statusRow = !workOrder.canChangeStatus && (
    <SectionRow
      label={t("componentLabels.status")}
      content={<WorkOrderStatusBadge status={status} statusVariant={statusVariant} fontSize={15} />}
    />
  );
  // The due date and the note on a later start are one row, so no line is drawn between them. The
  // note needs a due date, a start still to come and a status other than Done.
  const dueRow = dueDate && (
    <>
      <SectionRow
        label={t("workOrders::dueDate")}
        contentIsText
        contentAccent
        content={
          <ThemedText color={isOverdue ? "danger" : "textDefault"}>
            <LocalizedDueDate dueDate={dueDate} />
          </ThemedText>
        }
      />
      {!!startDate && startsLater && status !== IWorkOrderStatus.Done && (
        <ExpandableTextBlock>
          {t("work-orders-details::thisWOWillShow", {
            ...labels,
            date: formatCalendarWithTime(startDate, dateFormatLocale),
          })}
        </ExpandableTextBlock>
      )}
    </>
  );
  // Assigned people come first. With nobody assigned, an invite link gives a row saying that it
  // was not accepted yet, which can be tapped only by someone who may edit. With neither, the
  // value is falsy and the row is dropped.
  const peopleRow =
    people.length > 0 ? (
      <AssigneesSectionRow label={t("titles.assignedTo")} assignees={people} onPress={onGoToAssignees} />
    ) : (
      workOrder.hasInviteLink && (
        <SectionRow
          label={t("titles.assignedTo")}
          contentIsText
          contentAccent
          onPress={workOrder.canEdit ? onGoToInviteAssign : undefined}
          content={
            <ThemedText color="textSupporting">{t("work-orders-details::linkSharedNotAccepted")}</ThemedText>
          }
        />
      )
    );
  // `DetailsSection` keys rows by their place in this list, so an empty row keeps its slot and the
  // others keep their identity.
  return <DetailsSection actions={[statusRow, dueRow, peopleRow]} />;
}
