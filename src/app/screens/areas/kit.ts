import { screen, type Screens } from "#/app/screens/kinds";

export const kit = {
  "screens.customfieldoptions.select": screen(
    async () => (await import("#/ui/pickers/CustomFieldOptionSelectScreen")).CustomFieldOptionSelectScreen,
  ),
  "screens.details.assets": screen(
    async () => (await import("#/ui/details/DetailsAssetsScreen")).DetailsAssetsScreen,
  ),
  "screens.details.assignees": screen(
    async () => (await import("#/ui/details/DetailsAssigneesScreen")).DetailsAssigneesScreen,
  ),
  "screens.details.fileattachments": screen(
    async () => (await import("#/ui/details/DetailsFileAttachmentsScreen")).DetailsFileAttachmentsScreen,
  ),
  "screens.details.vendors": screen(
    async () => (await import("#/ui/details/DetailsVendorsScreen")).DetailsVendorsScreen,
  ),
  "screens.radiooptions.picker": screen(
    async () => (await import("#/ui/pickers/RadioOptionsPicker")).RadioOptionsPicker,
  ),
  "modals.imageviewer": screen(async () => (await import("#/ui/attachments/viewer/ImageViewer")).ImageViewer),
  "modals.imageannotator": screen(
    async () => (await import("#/ui/attachments/annotator/ImageAnnotatorModal")).ImageAnnotatorModal,
  ),
} satisfies Partial<Screens>;
