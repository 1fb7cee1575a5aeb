/*
 * Shows the procedure of a work order once `WorkOrderLoader` hands over what it has loaded. A work
 * order without a `form` gets `RemovedProcedure` instead, so the container is only rendered with a
 * procedure that is there.
 */
import type { PropsOf } from "#/layouts/screens";
import { WorkOrderProcedureContainer } from "#/workorders/details/procedure/WorkOrderProcedureContainer";
import { WorkOrderLoader } from "#/workorders/details/WorkOrderLoader";
import { RemovedProcedure } from "#/workorders/shared/RemovedProcedure";

type Props = PropsOf<"screens.workorder.procedure">;

export const WorkOrderProcedureScreen = ({ componentId, workOrderId }: Props) => (
  <WorkOrderLoader componentId={componentId} workOrderId={workOrderId}>
    {(loaded) =>
      loaded.workOrder.form ? (
        <WorkOrderProcedureContainer {...loaded} procedure={loaded.workOrder.form} />
      ) : (
        <RemovedProcedure componentId={componentId} />
      )
    }
  </WorkOrderLoader>
);
