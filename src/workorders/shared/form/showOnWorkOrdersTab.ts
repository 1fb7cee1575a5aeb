import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import type { ComponentLayout } from "#/platform/navigation/types";

/** Shows something new, whichever tab it was created from. For requesters this tab holds their requests. */
export const showOnWorkOrdersTab = (layout: ComponentLayout): void =>
  void pushOnTab(HOME_TAB_ID.TAB_WORK_ORDERS, layout);
