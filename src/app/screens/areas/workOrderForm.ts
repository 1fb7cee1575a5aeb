import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderForm = {
  "screens.workorder.create": screen(
    async () => (await import("#/workorders/shared/form/create/WorkOrderCreateScreen")).WorkOrderCreateScreen,
  ),
  "screens.workorder.edit": screen(
    async () => (await import("#/workorders/shared/form/edit/WorkOrderEditScreen")).WorkOrderEditScreen,
  ),
} satisfies Partial<Screens>;
