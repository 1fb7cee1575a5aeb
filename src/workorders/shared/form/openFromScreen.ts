import { isScreenOpen, navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";

/** For what a late answer leads to: the screen that it belongs to may have closed by then. */
export function openFromScreen(componentId: string, layout: ComponentLayout): void {
  if (isScreenOpen(componentId)) void navigation.push(componentId, layout);
  else showOnWorkOrdersTab(layout);
}
