import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderEditContainer } from "#/workorders/shared/form/edit/WorkOrderEditContainer";
import { useWorkOrderDetailsQuery } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

type Props = ScreenProps["screens.workorder.edit"] & ComponentProps;

export function WorkOrderEditScreen({ componentId, workOrderId }: Props) {
  const { data, ...query } = useWorkOrderDetailsQuery({ id: workOrderId });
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
