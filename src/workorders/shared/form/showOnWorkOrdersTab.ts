import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import type { ComponentLayout } from "#/platform/navigation/types";

/** Where something new is shown, from whichever tab it was created. Requesters have their requests there. */
export const showOnWorkOrdersTab = (layout: ComponentLayout): void =>
  void pushOnTab(HOME_TAB_ID.TAB_WORK_ORDERS, layout);
