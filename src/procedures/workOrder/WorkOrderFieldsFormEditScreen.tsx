import { useState } from "react";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { toWorkOrderFormInput } from "#/procedures/shared/rowInputs";
import { WorkOrderFieldsFormCreateContainer } from "#/procedures/workOrder/WorkOrderFieldsFormCreateContainer";
import { WorkOrderFieldsFormEditContainer } from "#/procedures/workOrder/WorkOrderFieldsFormEditContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { RemovedProcedure } from "#/workorders/shared/RemovedProcedure";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { useWorkOrderDetailsQuery } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { useAttachWorkOrderFormMutation } from "#/workorders/shared/form/useAttachWorkOrderFormMutation";
import { useMayReplaceProcedure } from "#/workorders/shared/form/useMayReplaceProcedure";

type Props = PropsOf<"screens.workorder.form.edit">;

/**
 * The procedure of a stored work order: the one that it has, or its first. If a colleague attaches one while the first is
 * composed, the person decides which one stays.
 */
export function WorkOrderFieldsFormEditScreen({ componentId, workOrderId, assetId, locationId }: Props) {
  const { data, ...query } = useWorkOrderDetailsQuery({ id: workOrderId });
  const attachForm = useAttachWorkOrderFormMutation();
  const mayReplace = useMayReplaceProcedure();
  const note = useSentNote();
  const workOrder = data?.workOrder;
  /** Null while the first one is composed. */
  const [editedId, setEditedId] = useState<number | null>();
  if (workOrder?.id === workOrderId && editedId === undefined) setEditedId(workOrder.form?.id ?? null);
  const shared = { componentId, selectedEntityIds: { assetId, locationId } };

  function attach(procedure: FormTemplateForm, saveAsTemplate: boolean) {
    const input = { workOrderId, workOrderForm: toWorkOrderFormInput(procedure), saveAsTemplate };
    // A second one would make another template.
    const pending = createOnce(note, input, {
      async findAlike(_, errand) {
        const latest = await errand.query(WorkOrderDetailsDocument, { id: workOrderId });
        // A colleague may have attached another one.
        return [latest?.workOrder?.form ?? []].flat().filter(isNamed(procedure.title));
      },
      send: () => attachForm({ variables: { input } }),
      toAnswer: (attachWorkOrderForm) => ({ data: { attachWorkOrderForm } }),
    });
    return runSingleMutation(pending, {
      onSuccess: () => void navigation.close(componentId),
    });
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => {
        if (workOrder?.id !== workOrderId) return null;
        const { form } = workOrder;
        if (editedId === null)
          return (
            // Under an id of its own: the draft of a new work order has nothing to do with this one.
            <WorkOrderFieldsFormCreateContainer
              {...shared}
              formId={`procedure-${workOrderId}`}
              onConfirm={() => mayReplace(query.refetch)}
              onOverrideSubmit={attach}
            />
          );
        // Somebody may have removed it meanwhile, or attached another one.
        if (form?.id !== editedId) return <RemovedProcedure componentId={componentId} />;
        return (
          form && <WorkOrderFieldsFormEditContainer {...shared} workOrder={workOrder} procedure={form} />
        );
      }}
    </StandardQueryHandlerContainer>
  );
}
