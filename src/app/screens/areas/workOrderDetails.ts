import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderDetails = {
  "screens.workorder.details": screen(),
  "screens.workorder.details.parts": screen(),
  "screens.workorder.procedure": screen(),
  "screens.workorder.user.workordertimes": screen(),
  "screens.workorder.user.expenditures": screen(),
  "screens.workorder.details.timesummaries": screen(),
  "screens.workorder.details.expenditureoverview": screen(),
  "screens.workorder.sendtovendors": screen(),
  "screens.workorder.exportaspdf": screen(),
  "screens.workorder.part.metadata": screen(),
  "screens.workorder.moreinfo": screen(),
  "screens.workorder.tags": screen(),
} satisfies Partial<Screens>;
