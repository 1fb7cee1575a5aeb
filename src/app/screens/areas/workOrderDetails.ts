import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderDetails = {
  "screens.workorder.details": screen(
    async () =>
      (await import("#/workorders/details/WorkOrderDetailsSwitcherContainer"))
        .WorkOrderDetailsSwitcherContainer,
  ),
  "screens.workorder.details.parts": screen(),
  "screens.workorder.procedure": screen(),
  "screens.workorder.user.workordertimes": screen(),
  "screens.workorder.user.expenditures": screen(),
  "screens.workorder.details.timesummaries": screen(),
  "screens.workorder.details.expenditureoverview": screen(),
  "screens.workorder.sendtovendors": screen(),
  "screens.workorder.exportaspdf": screen(),
  "screens.workorder.part.metadata": screen(),
  "screens.workorder.moreinfo": screen(
    async () => (await import("#/workorders/details/view/WorkOrderMoreInfoScreen")).WorkOrderMoreInfoScreen,
  ),
  "screens.workorder.tags": screen(
    async () => (await import("#/workorders/details/view/WorkOrderTagsScreen")).WorkOrderTagsScreen,
  ),
} satisfies Partial<Screens>;
