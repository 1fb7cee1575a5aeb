import { useTexts } from "#/i18n/entityLabels";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { getCreateWorkRequest } from "#/layouts/workRequests";
import { navigation } from "#/platform/navigation/navigation";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { useActions } from "#/ui/sheets/useActions";

/** Opens the form of a new work order or a new request; nothing where the person may create neither. */
export function useCreateWorkOrder(componentId: string): (() => void) | undefined {
  const { t, labels } = useTexts();
  const showActions = useActions();
  const { workOrders, workRequests } = useOrganizationPermissions();
  const mayCreateWorkOrder = isPermissionAllowed(workOrders?.create);
  const mayCreateRequest = isPermissionAllowed(workRequests?.create);

  const createWorkOrder = () => void navigation.push(componentId, getCreateWorkOrder());
  const createRequest = () => void navigation.push(componentId, getCreateWorkRequest());
  if (!mayCreateRequest) return mayCreateWorkOrder ? createWorkOrder : undefined;
  if (!mayCreateWorkOrder) return createRequest;
  return () =>
    showActions([
      { text: t("workOrders::actions.createWorkOrder", labels), onPress: createWorkOrder },
      { text: t("work-requests::createRequest", labels), onPress: createRequest },
    ]);
}
