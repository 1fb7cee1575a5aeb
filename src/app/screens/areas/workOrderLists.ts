import { liveScreen, quietScreen, screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const workOrderLists = {
  "screens.exportworkorderlist": screen(
    async () =>
      (await import("#/workorders/list/export/ExportWorkOrderListScreen")).ExportWorkOrderListScreen,
  ),
  "screens.workorders": liveScreen(
    async () => (await import("#/workorders/list/WorkOrdersTabScreen")).WorkOrdersTabScreen,
  ),
  "screens.workorders.filter": screen(
    async () => (await import("#/workorders/shared/filters/WorkOrderFilterScreen")).WorkOrderFilterScreen,
  ),
  "screens.workorders.filterpicker": screen(
    async () =>
      (await import("#/workorders/shared/filters/WorkOrderFilterPickScreen")).WorkOrderFilterPickScreen,
  ),
  "topbar.workorder.searchbar": titleComponent(
    async () => (await import("#/workorders/list/WorkOrderSearchTopBar")).WorkOrderSearchTopBar,
  ),
  "screens.workOrder.savedFilters.picker": quietScreen(
    async () =>
      (await import("#/workorders/shared/filters/saved/WorkOrderListSaveFilters")).WorkOrderListSaveFilters,
  ),
} satisfies Partial<Screens>;
