/*
 * Turns one work order into the tap handlers of its details rows. A handler builds the layout of
 * its target screen when it is tapped and pushes it on the stack of `componentId`. Vendors,
 * location and asset depend on the person's role, and location and asset also on being set. The
 * other handlers are there whatever the role or the data, so the cards decide whether to offer
 * them.
 */
import { isWorkOrderOverdue } from "#/i18n/dueDates";
import { getAssetDetails } from "#/layouts/assets";
import {
  getDetailsAssigneeList,
  getDetailsFileAttachmentList,
  getDetailsVendorList,
} from "#/layouts/details";
import { getLocationDetails } from "#/layouts/locations";
import {
  getInviteAssignWorkOrder,
  getWorkOrderDetailsExpenditures,
  getWorkOrderDetailsParts,
  getWorkOrderDetailsTimes,
  getWorkOrderMoreInfo,
  getWorkOrderProcedure,
  getWorkOrderTags,
} from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";

/**
 * Derived from the hook, so a handler added below reaches the props of the cards that build on
 * this type.
 */
export type DetailsLinks = ReturnType<typeof useDetailsLinks>;

/** Where the rows of the details lead. Those that are undefined can't be tapped. */
export function useDetailsLinks(componentId: string, workOrder: DetailedWorkOrder) {
  const { organization, isRequester } = useAuthUserRole();
  // Someone without an organization, or who is a requester, gets no way to vendors, location or
  // asset.
  const isStaff = !!organization && !isRequester;
  const { id, location, asset, priority, recurrence } = workOrder;
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  return {
    onGoToProcedure: () => open(getWorkOrderProcedure(id)),
    onGoToAssignees: () =>
      open(getDetailsAssigneeList({ teams: workOrder.teams, users: workOrder.assignees })),
    onGoToInviteAssign: () => open(getInviteAssignWorkOrder(id)),
    onGoToMoreInfo: () => open(getWorkOrderMoreInfo({ workOrder })),
    // Overdue is worked out at the tap, so it can be newer than what the last render showed.
    onGoToTags: () =>
      open(
        getWorkOrderTags({
          overdue: isWorkOrderOverdue(workOrder.status, getDueDate(workOrder), new Date()),
          priority,
          recurrence,
          customTags: workOrder.tags,
        }),
      ),
    // Pictures are split off here; `WorkOrderDetailsView` shows them in its strip.
    onGoToFileAttachments: () =>
      open(getDetailsFileAttachmentList({ attachments: splitAttachments(workOrder.attachments).files })),
    onGoToVendors: isStaff ? () => open(getDetailsVendorList({ vendors: workOrder.vendors })) : undefined,
    onGoToLocation: isStaff && location ? () => open(getLocationDetails(location.id)) : undefined,
    onGoToAsset: isStaff && asset ? () => open(getAssetDetails(asset.id)) : undefined,
    onGoToParts: () => open(getWorkOrderDetailsParts({ workOrderId: id, assetId: asset?.id })),
    onGoToWorkOrderTimes: () => open(getWorkOrderDetailsTimes(id)),
    onGoToWorkOrderExpenditureOverview: () => open(getWorkOrderDetailsExpenditures(id)),
  };
}
