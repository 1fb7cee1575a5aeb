import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderForm = {
  "screens.workorder.create": screen(),
  "screens.workorder.edit": screen(),
} satisfies Partial<Screens>;
