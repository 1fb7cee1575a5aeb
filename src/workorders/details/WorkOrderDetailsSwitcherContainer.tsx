import type { PropsOf } from "#/layouts/screens";
import { WorkOrderDetailsContainerInternal } from "#/workorders/details/WorkOrderDetailsContainerInternal";
import { WorkOrderLoader } from "#/workorders/details/WorkOrderLoader";

type Props = PropsOf<"screens.workorder.details">;

export function WorkOrderDetailsSwitcherContainer({ componentId, workOrderId, defaultSelectedTab }: Props) {
  return (
    <WorkOrderLoader componentId={componentId} workOrderId={workOrderId} showsNumber>
      {(loaded) => <WorkOrderDetailsContainerInternal {...loaded} defaultSelectedTab={defaultSelectedTab} />}
    </WorkOrderLoader>
  );
}
