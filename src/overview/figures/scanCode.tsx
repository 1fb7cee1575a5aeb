import { getBarcodeSearch } from "#/layouts/viewers";
import { BarcodeParentSheet } from "#/parts/shared/codes/BarcodeParentSheet";
import { TopLevelAssetNotFound } from "#/parts/shared/codes/TopLevelAssetNotFound";
import { navigation } from "#/platform/navigation/navigation";

/** Opens the scanner. What it finds opens on the given screen's stack. */
export const scanCode = (componentId: string): Promise<unknown> =>
  navigation.showModal(
    getBarcodeSearch({
      renderSheet: (sheet) =>
        sheet.barcodeParent ? (
          <BarcodeParentSheet {...sheet} componentId={componentId} />
        ) : (
          <TopLevelAssetNotFound codeData={sheet.codeData} />
        ),
    }),
  );
