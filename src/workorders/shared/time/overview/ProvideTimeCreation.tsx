import type { ReactNode } from "react";
import { WORK_ORDER_TIME_CREATE_BUTTON_ID } from "#/layouts/workOrders";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { useCanCreateWorkOrderTime } from "#/workorders/shared/time/useCanCreateWorkOrderTime";
import { WorkOrderTimeSheetCreateContainer } from "#/workorders/shared/time/WorkOrderTimeSheetCreateContainer";

interface Props {
  componentId: string;
  workOrderId: number;
  /** The signed-in person unless given. */
  userId?: number;
  onCreate?: () => unknown;
  /** Receives what opens the sheet, where the person may log this time. */
  children: (onOpenSheet?: () => void) => ReactNode;
}

/** The create button of the time screens, with its sheet. */
export function ProvideTimeCreation({ componentId, workOrderId, userId, onCreate, children }: Props) {
  const myId = useAuthUserRole().user?.id;
  const canCreate = useCanCreateWorkOrderTime({ id: workOrderId, forUserId: userId ?? myId });
  const [show, open, close] = useBooleanState();

  return (
    <ProvideCreateButton
      componentId={componentId}
      createButtonId={WORK_ORDER_TIME_CREATE_BUTTON_ID}
      canCreate={canCreate}
      onPress={open}
    >
      <DynamicNavigationButtons componentId={componentId} />
      {children(canCreate ? open : undefined)}
      <WorkOrderTimeSheetCreateContainer
        workOrderId={workOrderId}
        userId={userId}
        show={show}
        from="WorkOrderTimeSheetCreateContainer"
        onCreate={onCreate}
        onClose={close}
      />
    </ProvideCreateButton>
  );
}
