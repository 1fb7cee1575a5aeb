import type { ReactNode } from "react";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import { WORK_ORDER_EXPENDITURE_CREATE_BUTTON_ID } from "#/layouts/workOrders";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { WorkOrderExpenditureSheetCreateContainer } from "#/workorders/details/costs/WorkOrderExpenditureSheetCreateContainer";
import { canCreateEntries } from "#/workorders/details/entries/canModifyEntries";

interface Props {
  componentId: string;
  workOrder: { id: number; status: IWorkOrderStatus; archivedAt?: string | null };
  /** The signed-in person unless given. */
  userId?: number;
  children: ReactNode;
}

/** The create button of the cost screens, with its sheet. */
export function ProvideCostCreation({ componentId, workOrder, userId, children }: Props) {
  const { user, isAdmin } = useAuthUserRole();
  const { workOrderExpenditures } = useOrganizationPermissions();
  const canCreate = canCreateEntries(workOrder, workOrderExpenditures?.create, {
    isAdmin,
    isMine: !userId || userId === user?.id,
  });
  const [show, open, close] = useBooleanState();
  return (
    <ProvideCreateButton
      componentId={componentId}
      createButtonId={WORK_ORDER_EXPENDITURE_CREATE_BUTTON_ID}
      canCreate={canCreate}
      onPress={open}
    >
      <DynamicNavigationButtons componentId={componentId} />
      {children}
      {show && (
        <WorkOrderExpenditureSheetCreateContainer
          workOrderId={workOrder.id}
          userId={userId}
          onClose={close}
        />
      )}
    </ProvideCreateButton>
  );
}
