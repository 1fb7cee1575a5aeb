import { screen, type Screens } from "#/app/screens/kinds";

export const parts = {
  "screens.types.list": screen(),
  "screens.parts": screen(),
  "screens.part.picker": screen(
    async () => (await import("#/parts/picker/PartPickerScreen")).PartPickerScreen,
  ),
  "screens.part.create": screen(),
  "screens.part.edit": screen(),
  "screens.part.details": screen(),
  "screens.part.type.picker": screen(),
  "modals.barcodescanner": screen(),
  "modals.barcodesearch": screen(),
  "modals.barcodeviewer": screen(),
} satisfies Partial<Screens>;
