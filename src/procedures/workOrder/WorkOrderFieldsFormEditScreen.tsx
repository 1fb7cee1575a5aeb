import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { refetchTemplateLists } from "#/procedures/shared/refetchTemplateLists";
import { toWorkOrderFormInput } from "#/procedures/shared/rowInputs";
import { WorkOrderFieldsFormCreateContainer } from "#/procedures/workOrder/WorkOrderFieldsFormCreateContainer";
import { WorkOrderFieldsFormEditContainer } from "#/procedures/workOrder/WorkOrderFieldsFormEditContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useWorkOrderDetailsQuery } from "#/workorders/shared/details/useWorkOrderDetailsQuery";
import { useAttachWorkOrderFormMutation } from "#/workorders/shared/form/useAttachWorkOrderFormMutation";

type Props = ScreenProps["screens.workorder.form.edit"] & ComponentProps;

/** The procedure of a stored work order: the one that it has, or its first. */
export function WorkOrderFieldsFormEditScreen({ componentId, workOrderId, assetId, locationId }: Props) {
  const { data, ...query } = useWorkOrderDetailsQuery({ id: workOrderId });
  const attachForm = useAttachWorkOrderFormMutation();
  const workOrder = data?.workOrder;
  const shared = { componentId, selectedEntityIds: { assetId, locationId } };

  function attach(procedure: FormTemplateForm, saveAsTemplate: boolean) {
    const input = { workOrderId, workOrderForm: toWorkOrderFormInput(procedure), saveAsTemplate };
    return runSingleMutation("WorkOrderFormContainer", "attachForm", attachForm({ variables: { input } }), {
      onSuccess() {
        if (saveAsTemplate) void refetchTemplateLists();
        void navigation.close(componentId);
      },
    });
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        workOrder?.id === workOrderId &&
        (workOrder.form ? (
          <WorkOrderFieldsFormEditContainer {...shared} workOrder={workOrder} procedure={workOrder.form} />
        ) : (
          // Under an id of its own: the draft of a new work order has nothing to do with this one.
          <WorkOrderFieldsFormCreateContainer
            {...shared}
            formId={`procedure-${workOrderId}`}
            onOverrideSubmit={attach}
          />
        ))
      }
    </StandardQueryHandlerContainer>
  );
}
