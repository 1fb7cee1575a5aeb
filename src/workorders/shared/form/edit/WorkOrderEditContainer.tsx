/*
 * Runs the form for an existing work order and saves the edits against its newest state. On
 * saving, `sendMerged` hands over the draft with fresh data, several checks may refuse it, and
 * otherwise just the differences are sent. If the edit takes the work order out of the person's
 * sight, the stopwatch is logged first and unsaved entries are pointed out. Attaching and
 * detaching a procedure goes through `useProcedureChanges` instead of the save here.
 */
import { useRef } from "react";
import { Overtaken } from "#/data/errors/errorKinds";
import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { workOrderForm } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderFieldsFormEdit } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useDraft } from "#/ui/entities/useDraft";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { refuseInStatus } from "#/ui/entities/refuseInStatus";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { getUpdateObject } from "#/workorders/shared/form/edit/getUpdateObject";
import { useProcedureChanges } from "#/workorders/shared/form/edit/useProcedureChanges";
import { WorkOrderFormContainer } from "#/workorders/shared/form/WorkOrderFormContainer";
import type {
  DetailedWorkOrder,
  useWorkOrderDetailsQuery,
} from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { losesSight } from "#/workorders/shared/form/edit/losesSight";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { getWorkOrderForm, joinDates } from "#/workorders/shared/form/getWorkOrderForm";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";
import { getUnsaved } from "#/workorders/shared/getUnsaved";
import { sendLast } from "#/workorders/shared/sendLast";
import { logStopwatch } from "#/workorders/shared/time/stopwatch/logStopwatch";

interface Props {
  componentId: string;
  workOrder: DetailedWorkOrder;
  query: Pick<ReturnType<typeof useWorkOrderDetailsQuery>, "data" | "refetch">;
}

/** The draft holds only what was changed; all else follows the live work order. */
export function WorkOrderEditContainer({ componentId, workOrder, query }: Props) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const workOrderId = workOrder.id;
  // Kept under the work order's id, so the edits of one never show up in another.
  const { saveDraft, ...draft } = useDraft(workOrderForm, workOrderId);
  const { partNoCopyRecurring } = useOrganizationExperimentals();
  const editWorkOrder = useEditWorkOrderMutation();
  const procedure = useProcedureChanges(workOrder, query);
  const defaultForm = getWorkOrderForm(workOrder);
  // The unsaved entries that the person was last told about, as one string. A ref keeps it between
  // presses without a render.
  const toldUnsaved = useRef("");

  // The first function brings fetched data into the shape of the form, so that it can be set
  // against the draft; it yields nothing if there is no work order.
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    query,
    (data) => data.workOrder && getWorkOrderForm(data.workOrder),
    (values) => joinDates(values, getAuthUserDateLocale(user)),
  );

  async function save() {
    const requesterId = form.requester?.id;
    // Taken from the shown values, because the draft has no assignees unless they were changed.
    const { assignees } = getShownValues(form, defaultForm);
    // Then the service takes nothing more from them.
    const isHandedOver = losesSight(user, defaultForm.assignees, assignees);
    // If logging doesn't succeed, nothing is saved and the form stays open.
    if (isHandedOver && !(await logStopwatch(workOrderId, "WorkOrderEditContainer"))) return;
    // The requester travels beside the changes in the mutation, so it has to be checked
    // separately. If there is neither, no request is made and the form just closes.
    if (hasChanges(getUpdateObject(form, workOrder)) || requesterId) {
      // Kept as a function, because `sendLast` must be able to start it later; without a handover
      // it is called right away.
      const send = () =>
        sendMerged(async (draft, fresh) => {
          // Without fresh data, the work order of the last render is used. The `draft` given here
          // hides the outer one.
          const latest = fresh?.workOrder ?? workOrder;
          if (fresh?.workOrder?.archivedAt) return refuseDeleted(fresh.workOrder.title);
          // Being done isn't enough to refuse: whoever may still edit it gets through.
          if (fresh?.workOrder?.status === IWorkOrderStatus.Done && !fresh.workOrder.canEdit)
            return refuseInStatus(fresh.workOrder.title, t("workOrders::status.done"));
          const unsaved = isHandedOver ? getUnsaved(latest, { isHandedOver }) : [];
          // The next press goes over it: if a colleague has deleted the cost that it corrects, nobody can save it.
          if (unsaved.length > 0 && unsaved.join() !== toldUnsaved.current) {
            // Only the same list is let through on the next press. If "A" was told and the list
            // has become "A,B", the person is told again.
            toldUnsaved.current = unsaved.join();
            const title = `${unsaved.join(", ")}: ${t("notSavedYet")}`;
            return { error: new Overtaken(title, t("work-orders-form::lostByHandover")) };
          }
          // Somebody has removed the due date, without which there is neither a start nor a schedule.
          const { dueDate } = getShownValues(draft, getWorkOrderForm(latest));
          // A missing offset counts as -1 and passes, as does 0; an offset of 24 or a recurrence
          // in the form is refused without a due date.
          if (!dueDate?.date && (form.recurrence || (form.startHoursFromDueDate ?? -1) > 0))
            return { error: new Overtaken(t("notSavedYet"), t("work-orders-form::errors.dueDate")) };
          // If this is work order 9 and the last one is 12, the schedule is left out. The edit is
          // refused only if it touches the recurrence and 12 wasn't yet the last one in the work
          // order that was rendered.
          const { last } = latest;
          // Once there is a next work order, only that one's schedule counts, and the form no longer shows this one's.
          const keepsSchedule = dueDate?.date && last && last.id !== workOrderId;
          // It still did when the person pressed.
          if (keepsSchedule && draft.recurrence !== undefined && last.id !== workOrder.last?.id)
            return {
              error: new Overtaken(t("notSavedYet"), t("work-orders-form::repeatabilityNotLatest", labels)),
            };
          // An `undefined` recurrence counts as untouched, so the other edits still go through.
          // The differences are taken from the latest state, not from the one first shown.
          const changes = getUpdateObject(
            keepsSchedule ? { ...draft, recurrence: undefined } : draft,
            latest,
          );
          return editWorkOrder({ variables: { input: { workOrderId, workOrder: changes, requesterId } } });
        });
      const pending = isHandedOver ? sendLast(workOrderId, { comments: true }, send) : send();
      // "Done" must come before they lose sight of it.
      const options = isHandedOver ? { delaysNoReport: true } : { addsTo: workOrderId };
      // After a refusal or an error the form stays open.
      const saved = await saveDraft(runSingleMutation(pending, options));
      if (!saved) return;
    }
    await navigation.close(componentId);
  }

  function goToFormBuilder() {
    // The shown values include an asset or a location that was picked here but isn't saved yet.
    const { asset, location } = getShownValues(form, defaultForm);
    void navigation.push(
      componentId,
      getWorkOrderFieldsFormEdit({ workOrderId, assetId: asset?.id, locationId: location?.id }),
    );
  }

  // `|| undefined` turns a disabled setting into an absent one. A work order that is itself the
  // last passes `null`, so the form isn't told of a later one.
  return (
    <BannerContainer banner={procedure.banner}>
      <WorkOrderFormContainer
        componentId={componentId}
        mode="edit"
        form={form}
        defaultForm={defaultForm}
        canSelectRequester
        canEditProcedure={workOrder.canEditProcedure}
        defaultNoCopyPartOnRecurring={partNoCopyRecurring || undefined}
        nextWorkOrder={workOrder.next}
        lastWorkOrder={workOrder.last?.id === workOrderId ? null : workOrder.last}
        onChange={onChangeForm}
        onSubmit={save}
        onTemplateFormPick={procedure.onAttach}
        onGoToFormBuilder={goToFormBuilder}
        onDetachProcedure={procedure.onDetach}
      />
    </BannerContainer>
  );
}
