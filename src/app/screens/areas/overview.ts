import { screen, type Screens } from "#/app/screens/kinds";

export const overview = {
  "screens.overview": screen(async () => (await import("#/overview/OverviewContainer")).OverviewContainer),
  "modals.overviewstatus": screen(
    async () => (await import("#/overview/sheets/OverviewStatusSheet")).OverviewStatusSheet,
  ),
} satisfies Partial<Screens>;
