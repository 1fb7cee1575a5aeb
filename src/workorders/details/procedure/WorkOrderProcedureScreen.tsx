import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { WorkOrderProcedureContainer } from "#/workorders/details/procedure/WorkOrderProcedureContainer";
import { WorkOrderLoader } from "#/workorders/details/WorkOrderLoader";

type Props = ScreenProps["screens.workorder.procedure"] & ComponentProps;

export const WorkOrderProcedureScreen = ({ componentId, workOrderId }: Props) => (
  <WorkOrderLoader componentId={componentId} workOrderId={workOrderId}>
    {(loaded) =>
      loaded.workOrder.form && <WorkOrderProcedureContainer {...loaded} procedure={loaded.workOrder.form} />
    }
  </WorkOrderLoader>
);
