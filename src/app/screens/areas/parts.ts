import { screen, type Screens } from "#/app/screens/kinds";

export const parts = {
  "screens.types.list": screen(async () => (await import("#/parts/types/TypesListScreen")).TypesListScreen),
  "screens.parts": screen(async () => (await import("#/parts/list/PartListScreen")).PartListScreen),
  "screens.part.picker": screen(
    async () => (await import("#/parts/picker/PartPickerScreen")).PartPickerScreen,
  ),
  "screens.part.create": screen(async () => (await import("#/parts/form/PartCreateScreen")).PartCreateScreen),
  "screens.part.edit": screen(async () => (await import("#/parts/form/PartEditScreen")).PartEditScreen),
  "screens.part.details": screen(
    async () => (await import("#/parts/details/PartDetailsScreen")).PartDetailsScreen,
  ),
  "screens.part.type.picker": screen(
    async () => (await import("#/parts/types/PartTypePickerScreen")).PartTypePickerScreen,
  ),
  "modals.barcodescanner": screen(
    async () => (await import("#/parts/scanner/BarcodeScannerModal")).BarcodeScannerModal,
  ),
  "modals.barcodesearch": screen(
    async () => (await import("#/parts/scanner/BarcodeSearchModal")).BarcodeSearchModal,
  ),
  "modals.barcodeviewer": screen(
    async () => (await import("#/parts/shared/codes/BarcodeViewerModal")).BarcodeViewerModal,
  ),
} satisfies Partial<Screens>;
