/*
 * Ties creating and editing a work order to two separate modules, both under the `screen` kind.
 */
import { screen, type Screens } from "#/app/screens/kinds";

export const workOrderForm = {
  "screens.workorder.create": screen(() => import("#/workorders/shared/form/create/WorkOrderCreateScreen")),
  "screens.workorder.edit": screen(() => import("#/workorders/shared/form/edit/WorkOrderEditScreen")),
} satisfies Partial<Screens>;
