import { useEffect } from "react";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { WorkOrderCreateContainer } from "#/workorders/shared/form/create/WorkOrderCreateContainer";

/** A link may lead a requester here, who can't create work orders: for them the screen closes at once. */
export function WorkOrderCreateScreen(props: PropsOf<"screens.workorder.create">) {
  const { isRequester } = useAuthUserRole();
  useEffect(() => {
    if (isRequester) void navigation.close(props.componentId);
  }, [isRequester, props.componentId]);
  return isRequester ? null : <WorkOrderCreateContainer {...props} />;
}
