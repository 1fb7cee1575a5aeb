/*
 * Ties the overview and its status sheet to their imports, both under the `screen` kind.
 */
import { screen, type Screens } from "#/app/screens/kinds";

export const overview = {
  "screens.overview": screen(() => import("#/overview/OverviewContainer")),
  "modals.overviewstatus": screen(() => import("#/overview/sheets/OverviewStatusSheet")),
} satisfies Partial<Screens>;
