/*
 * Ties the work request screens to functions that import their code. The list is a `liveScreen`,
 * the others are plain screens.
 */
import { liveScreen, screen, type Screens } from "#/app/screens/kinds";

/**
 * As a `liveScreen`, the list isn't frozen by its wrapper and has to put `FreezeWithSettings`
 * around its own view.
 */
export const requests = {
  "screens.workrequests": liveScreen(() => import("#/requests/list/WorkRequestListScreen")),
  "screens.workrequest.create": screen(() => import("#/requests/form/WorkRequestCreateScreen")),
  "screens.workrequest.edit": screen(() => import("#/requests/form/WorkRequestEditScreen")),
  "screens.workrequest.details": screen(() => import("#/requests/details/WorkRequestDetailsScreen")),
  "screens.workrequest.reject": screen(() => import("#/requests/details/WorkRequestRejectScreen")),
} satisfies Partial<Screens>;
