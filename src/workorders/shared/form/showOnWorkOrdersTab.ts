import { setNavigationTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";

/** Where something new is shown, from whichever tab it was created. Requesters have their requests there. */
export function showOnWorkOrdersTab(layout: ComponentLayout): void {
  setNavigationTab(HOME_TAB_ID.TAB_WORK_ORDERS);
  void navigation.push(HOME_TAB_ID.TAB_WORK_ORDERS, layout);
}
