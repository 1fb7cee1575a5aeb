/*
 * Loads a work order by its id and shows the edit form for it once the data is there.
 */
import type { PropsOf } from "#/layouts/screens";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderEditContainer } from "#/workorders/shared/form/edit/WorkOrderEditContainer";
import { useWorkOrderDetailsQuery } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

export function WorkOrderEditScreen({ componentId, workOrderId }: PropsOf<"screens.workorder.edit">) {
  const { data, ...query } = useWorkOrderDetailsQuery({ id: workOrderId });
  // The id is compared so that data of another work order can't open the form, whose draft is kept
  // under the id of the work order it receives.
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.workOrder?.id === workOrderId && (
          <WorkOrderEditContainer
            componentId={componentId}
            workOrder={data.workOrder}
            query={{ data, ...query }}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
