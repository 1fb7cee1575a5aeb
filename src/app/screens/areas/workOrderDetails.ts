import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderDetails = {
  "screens.workorder.details": screen(
    async () =>
      (await import("#/workorders/details/WorkOrderDetailsSwitcherContainer"))
        .WorkOrderDetailsSwitcherContainer,
  ),
  "screens.workorder.details.parts": screen(
    async () =>
      (await import("#/workorders/details/parts/WorkOrderDetailsPartsContainer"))
        .WorkOrderDetailsPartsContainer,
  ),
  "screens.workorder.procedure": screen(
    async () =>
      (await import("#/workorders/details/procedure/WorkOrderProcedureScreen")).WorkOrderProcedureScreen,
  ),
  "screens.workorder.user.workordertimes": screen(
    async () =>
      (await import("#/workorders/shared/time/overview/UserWorkOrderTimesScreen")).UserWorkOrderTimesScreen,
  ),
  "screens.workorder.user.expenditures": screen(
    async () =>
      (await import("#/workorders/details/costs/overview/UserWorkOrderExpendituresScreen"))
        .UserWorkOrderExpendituresScreen,
  ),
  "screens.workorder.details.timesummaries": screen(
    async () =>
      (await import("#/workorders/shared/time/overview/WorkOrderTimeSummariesScreen"))
        .WorkOrderTimeSummariesScreen,
  ),
  "screens.workorder.details.expenditureoverview": screen(
    async () =>
      (await import("#/workorders/details/costs/overview/WorkOrderExpenditureOverviewScreen"))
        .WorkOrderExpenditureOverviewScreen,
  ),
  "screens.workorder.sendtovendors": screen(
    async () =>
      (await import("#/workorders/details/export/SendWorkOrderAsEmailContainer"))
        .SendWorkOrderAsEmailContainer,
  ),
  "screens.workorder.exportaspdf": screen(
    async () =>
      (await import("#/workorders/details/export/ExportWorkOrderAsPDFScreen")).ExportWorkOrderAsPDFScreen,
  ),
  "screens.workorder.part.metadata": screen(
    async () =>
      (await import("#/workorders/details/parts/WorkOrderPartMetadataScreen")).WorkOrderPartMetadataScreen,
  ),
  "screens.workorder.moreinfo": screen(
    async () => (await import("#/workorders/details/view/WorkOrderMoreInfoScreen")).WorkOrderMoreInfoScreen,
  ),
  "screens.workorder.tags": screen(
    async () => (await import("#/workorders/details/view/WorkOrderTagsScreen")).WorkOrderTagsScreen,
  ),
} satisfies Partial<Screens>;
