import { screen, type Screens } from "#/app/screens/kinds";

export const parts = {
  "screens.types.list": screen(async () => (await import("#/parts/types/TypesListScreen")).TypesListScreen),
  "screens.parts": screen(),
  "screens.part.picker": screen(
    async () => (await import("#/parts/picker/PartPickerScreen")).PartPickerScreen,
  ),
  "screens.part.create": screen(),
  "screens.part.edit": screen(),
  "screens.part.details": screen(),
  "screens.part.type.picker": screen(),
  "modals.barcodescanner": screen(
    async () => (await import("#/parts/scanner/BarcodeScannerModal")).BarcodeScannerModal,
  ),
  "modals.barcodesearch": screen(
    async () => (await import("#/parts/scanner/BarcodeSearchModal")).BarcodeSearchModal,
  ),
  "modals.barcodeviewer": screen(
    async () => (await import("#/parts/codes/BarcodeViewerModal")).BarcodeViewerModal,
  ),
} satisfies Partial<Screens>;
