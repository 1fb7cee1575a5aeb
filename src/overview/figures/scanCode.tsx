/*
 * Shows the barcode search as a modal and picks the sheet for its result: one for the parent that
 * the code belongs to, or a not-found sheet with the code's data where there is none.
 */
import { getBarcodeSearch } from "#/layouts/viewers";
import { BarcodeParentSheet } from "#/parts/shared/codes/BarcodeParentSheet";
import { TopLevelNotFound } from "#/parts/shared/codes/TopLevelNotFound";
import { navigation } from "#/platform/navigation/navigation";

/** Opens the scanner. What it finds opens on the given screen's stack. */
export const scanCode = (componentId: string): Promise<unknown> =>
  navigation.showModal(
    getBarcodeSearch({
      renderSheet: (sheet) =>
        sheet.barcodeParent ? (
          <BarcodeParentSheet {...sheet} componentId={componentId} />
        ) : (
          <TopLevelNotFound kind="asset" codeData={sheet.codeData} />
        ),
    }),
  );
