/*
 * Ties the screens for parts, their types and barcodes to functions that import their code.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * There is no separate kind for modals: the barcode modals get the same wrapper as full screens.
 * `screens.parts` is preloaded for offline mode, the scanner and the forms aren't.
 */
export const parts = {
  "screens.types.list": screen(() => import("#/parts/types/TypesListScreen")),
  "screens.parts": screen(() => import("#/parts/list/PartListScreen")),
  "screens.part.picker": screen(() => import("#/parts/picker/PartPickerScreen")),
  "screens.part.create": screen(() => import("#/parts/form/PartCreateScreen")),
  "screens.part.edit": screen(() => import("#/parts/form/PartEditScreen")),
  "screens.part.details": screen(() => import("#/parts/details/PartDetailsScreen")),
  "screens.part.type.picker": screen(() => import("#/parts/types/PartTypePickerScreen")),
  "modals.barcodescanner": screen(() => import("#/parts/scanner/BarcodeScannerModal")),
  "modals.barcodesearch": screen(() => import("#/parts/scanner/BarcodeSearchModal")),
  "modals.barcodeviewer": screen(() => import("#/parts/shared/codes/BarcodeViewerModal")),
} satisfies Partial<Screens>;
