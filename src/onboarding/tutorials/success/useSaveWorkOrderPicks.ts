import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { Assignee, PickedLocation } from "#/data/pickedEntities";
import type { PickedAsset } from "#/layouts/props/entities";
import { Analytics } from "#/outside/Analytics";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import type { DueDate } from "#/ui/sheets/DueDate";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

export interface WorkOrderPicks {
  assignees: Assignee[];
  location: PickedLocation | null;
  asset: PickedAsset | null;
  dueDate: DueDate | null;
}

/** Contains only what was picked. A picked `null` removes the location, but not the asset. */
function toInput({ assignees, location, asset, dueDate }: Partial<WorkOrderPicks>) {
  const people = assignees && splitAssigneeIds(assignees);
  return {
    assetId: asset?.id,
    locationId: location && location.id,
    assigneeIds: people?.userIds,
    teamIds: people?.teamIds,
    dueDate,
  };
}

export function useSaveWorkOrderPicks(workOrderId: number) {
  const editWorkOrder = useEditWorkOrderMutation();

  return (changes: Partial<WorkOrderPicks>) => {
    const pending = editWorkOrder({ variables: { input: { workOrderId, workOrder: toInput(changes) } } });
    return runSingleMutation(pending, {
      onSuccess: () =>
        Analytics.trackMutation("workOrder.edit", {
          fromSuccessInstanceModal: true,
          hasAsset: !!changes.asset,
          hasLocation: !!changes.location,
          hasAssignees: !!changes.assignees,
          hasTeamIds: !!changes.assignees,
          hasDueDate: !!changes.dueDate,
        }),
    });
  };
}
