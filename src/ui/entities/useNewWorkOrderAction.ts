import { useTexts } from "#/i18n/entityLabels";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";

/** "Use in New Work Order" among an entity's options. undefined if the person isn't allowed to create work orders. */
export function useNewWorkOrderAction(componentId: string, getLayout: () => ComponentLayout) {
  const { t, labels } = useTexts();
  const { workOrders } = useOrganizationPermissions();
  if (!workOrders?.create) return undefined;
  return {
    text: t("workOrders::actions.useInNewWorkOrder", labels),
    onPress: () => void navigation.push(componentId, getLayout()),
  };
}
