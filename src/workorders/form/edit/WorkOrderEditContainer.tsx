import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useWorkOrderForm } from "#/data/store/workOrderForm";
import { getWorkOrderFieldsFormEdit } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useDraftSending } from "#/ui/entities/useDraftSending";
import { useDropDraft } from "#/ui/entities/useDropDraft";
import { useOwnFormId } from "#/ui/entities/useOwnFormId";
import { getUpdateObject } from "#/workorders/form/edit/getUpdateObject";
import { useProcedureChanges } from "#/workorders/form/edit/useProcedureChanges";
import { WorkOrderFormContainer } from "#/workorders/form/WorkOrderFormContainer";
import type { IWorkOrderDetailsQuery } from "#/workorders/shared/details/WorkOrderDetails.generated";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { getWorkOrderForm } from "#/workorders/shared/form/getWorkOrderForm";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

interface Props {
  componentId: string;
  workOrder: NonNullable<IWorkOrderDetailsQuery["workOrder"]>;
}

/** The draft holds only what was changed; all else follows the live work order. */
export function WorkOrderEditContainer({ componentId, workOrder }: Props) {
  const workOrderId = workOrder.id;
  const { form = {}, onChangeForm } = useWorkOrderForm(useOwnFormId(workOrderId));
  const sendDraft = useDraftSending(form, onChangeForm);
  const { partNoCopyRecurring } = useOrganizationExperimentals();
  const editWorkOrder = useEditWorkOrderMutation();
  const procedure = useProcedureChanges(workOrder);
  const defaultForm = getWorkOrderForm(workOrder);

  useDropDraft(() => onChangeForm(null));

  async function save() {
    const input = {
      workOrderId,
      workOrder: getUpdateObject(form, defaultForm),
      requesterId: form.requester?.id,
    };
    if (hasChanges(input.workOrder) || input.requesterId) {
      const pending = editWorkOrder({ variables: { input } });
      const run = await sendDraft(runSingleMutation(componentId, "workorder.edit", pending));
      if (!run.success) return showMutationFailure(run);
    }
    await navigation.close(componentId);
  }

  function goToFormBuilder() {
    const { asset, location } = getShownValues(form, defaultForm);
    void navigation.push(
      componentId,
      getWorkOrderFieldsFormEdit({ workOrderId, assetId: asset?.id, locationId: location?.id }),
    );
  }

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
