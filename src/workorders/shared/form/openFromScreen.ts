import { isScreenOpen, navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";

/** Opens what an answer leads to. If its screen has closed by then, it opens on the work orders' tab. */
export function openFromScreen(componentId: string, layout: ComponentLayout): void {
  if (isScreenOpen(componentId)) void navigation.push(componentId, layout);
  else showOnWorkOrdersTab(layout);
}
