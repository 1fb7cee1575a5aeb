import { liveScreen, screen, type Screens } from "#/app/screens/kinds";

export const requests = {
  "screens.workrequests": liveScreen(
    async () => (await import("#/requests/list/WorkRequestListScreen")).WorkRequestListScreen,
  ),
  "screens.workrequest.create": screen(
    async () => (await import("#/requests/form/WorkRequestCreateScreen")).WorkRequestCreateScreen,
  ),
  "screens.workrequest.edit": screen(
    async () => (await import("#/requests/form/WorkRequestEditScreen")).WorkRequestEditScreen,
  ),
  "screens.workrequest.details": screen(
    async () => (await import("#/requests/details/WorkRequestDetailsScreen")).WorkRequestDetailsScreen,
  ),
  "screens.workrequest.reject": screen(
    async () => (await import("#/requests/details/WorkRequestRejectScreen")).WorkRequestRejectScreen,
  ),
} satisfies Partial<Screens>;
