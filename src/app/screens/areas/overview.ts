import { screen, type Screens } from "#/app/screens/kinds";

export const overview = {
  "screens.overview": screen(),
  "modals.overviewstatus": screen(),
} satisfies Partial<Screens>;
