/*
 * Ties the details of a work order, with its parts, procedure, times, costs and exports, to
 * functions that import their code. Other names that start with `screens.workorder.` stand in the
 * tables for procedures, onboarding and the work order form, so look for a screen by its full
 * name.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * Five of these are preloaded for offline mode: the details, their parts, the procedure, the tags
 * and the further information. Times, expenditures and exports are left out, so a browser has to
 * fetch their code while connected.
 */
export const workOrderDetails = {
  "screens.workorder.details": screen(() => import("#/workorders/details/WorkOrderDetailsSwitcherContainer")),
  "screens.workorder.details.parts": screen(
    () => import("#/workorders/details/parts/WorkOrderDetailsPartsContainer"),
  ),
  "screens.workorder.procedure": screen(
    () => import("#/workorders/details/procedure/WorkOrderProcedureScreen"),
  ),
  "screens.workorder.user.workordertimes": screen(
    () => import("#/workorders/shared/time/overview/UserWorkOrderTimesScreen"),
  ),
  "screens.workorder.user.expenditures": screen(
    () => import("#/workorders/details/costs/overview/UserWorkOrderExpendituresScreen"),
  ),
  "screens.workorder.details.timesummaries": screen(
    () => import("#/workorders/shared/time/overview/WorkOrderTimeSummariesScreen"),
  ),
  "screens.workorder.details.expenditureoverview": screen(
    () => import("#/workorders/details/costs/overview/WorkOrderExpenditureOverviewScreen"),
  ),
  "screens.workorder.sendtovendors": screen(
    () => import("#/workorders/details/export/SendWorkOrderAsEmailContainer"),
  ),
  "screens.workorder.exportaspdf": screen(
    () => import("#/workorders/details/export/ExportWorkOrderAsPDFScreen"),
  ),
  "screens.workorder.part.metadata": screen(
    () => import("#/workorders/details/parts/WorkOrderPartMetadataScreen"),
  ),
  "screens.workorder.moreinfo": screen(() => import("#/workorders/details/view/WorkOrderMoreInfoScreen")),
  "screens.workorder.tags": screen(() => import("#/workorders/details/view/WorkOrderTagsScreen")),
} satisfies Partial<Screens>;
