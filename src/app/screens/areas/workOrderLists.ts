/*
 * Ties the work order list, its filters, search bar and export to their imports, with a kind for
 * each role.
 */
import { liveScreen, quietScreen, screen, titleComponent, type Screens } from "#/app/screens/kinds";

/**
 * The saved filters are a `quietScreen`: they are drawn within another screen that shows the
 * toasts already. Their key has a capital in `workOrder`, unlike the others.
 */
export const workOrderLists = {
  "screens.exportworkorderlist": screen(() => import("#/workorders/list/export/ExportWorkOrderListScreen")),
  "screens.workorders": liveScreen(() => import("#/workorders/list/WorkOrdersTabScreen")),
  "screens.workorders.filter": screen(() => import("#/workorders/shared/filters/WorkOrderFilterScreen")),
  "screens.workorders.filterpicker": screen(
    () => import("#/workorders/shared/filters/WorkOrderFilterPickScreen"),
  ),
  "topbar.workorder.searchbar": titleComponent(() => import("#/workorders/list/WorkOrderSearchTopBar")),
  "screens.workOrder.savedFilters.picker": quietScreen(
    () => import("#/workorders/shared/filters/saved/WorkOrderListSaveFilters"),
  ),
} satisfies Partial<Screens>;
