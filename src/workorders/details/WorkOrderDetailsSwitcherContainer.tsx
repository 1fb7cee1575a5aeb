import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { WorkOrderDetailsContainerInternal } from "#/workorders/details/WorkOrderDetailsContainerInternal";
import { WorkOrderLoader } from "#/workorders/details/WorkOrderLoader";

type Props = ScreenProps["screens.workorder.details"] & ComponentProps;

export function WorkOrderDetailsSwitcherContainer({ componentId, workOrderId, defaultSelectedTab }: Props) {
  return (
    <WorkOrderLoader componentId={componentId} workOrderId={workOrderId} showsNumber>
      {(loaded) => <WorkOrderDetailsContainerInternal {...loaded} defaultSelectedTab={defaultSelectedTab} />}
    </WorkOrderLoader>
  );
}
