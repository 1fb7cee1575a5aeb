/*
 * Ties pickers, lists of details and image modals from `#/ui` to functions that import their code.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * `loadOfflineScreens` preloads these by name, except `screens.customfieldoptions.select`: without
 * a connection a browser can open that one only if its code was fetched earlier.
 */
export const kit = {
  "screens.customfieldoptions.select": screen(() => import("#/ui/pickers/CustomFieldOptionSelectScreen")),
  "screens.details.assets": screen(() => import("#/ui/details/DetailsAssetsScreen")),
  "screens.details.assignees": screen(() => import("#/ui/details/DetailsAssigneesScreen")),
  "screens.details.fileattachments": screen(() => import("#/ui/details/DetailsFileAttachmentsScreen")),
  "screens.details.vendors": screen(() => import("#/ui/details/DetailsVendorsScreen")),
  "screens.radiooptions.picker": screen(() => import("#/ui/pickers/RadioOptionsPicker")),
  "modals.imageviewer": screen(() => import("#/ui/attachments/viewer/ImageViewer")),
  "modals.imageannotator": screen(() => import("#/ui/attachments/annotator/ImageAnnotatorModal")),
} satisfies Partial<Screens>;
