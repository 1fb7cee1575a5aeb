import { useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import type { BarcodeReadResult, BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PropsOf } from "#/layouts/screens";
import { BarcodeLookup } from "#/parts/scanner/BarcodeLookup";
import { BarcodeScannerModal } from "#/parts/scanner/BarcodeScannerModal";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";

/** The scanner, and over it a sheet with what carries the code. Once the sheet is closed, the scanner reads again. */
export function BarcodeSearchModal({ componentId, renderSheet }: PropsOf<"modals.barcodesearch">) {
  const window = useWindowDimensions();
  const [read, setRead] = useState<BarcodeReadResult>();
  const [sheetMode, setSheetMode] = useState<BarcodeSheetArguments["sheetMode"]>("single");
  const isDismissing = useRef(false);

  function scanAgain() {
    if (isDismissing.current) return;
    read?.resetScanner();
    setRead(undefined);
    setSheetMode("single");
  }

  async function dismiss(closeSheet: () => Promise<void>) {
    // A second tap gets a promise that never settles: what follows the closing must happen only once.
    if (isDismissing.current) return new Promise<void>(() => {});
    isDismissing.current = true;
    await closeSheet();
    await read?.dismissScanner();
  }

  return (
    <>
      <BarcodeScannerModal componentId={componentId} onBarcodeRead={setRead} />
      <BottomSheet
        show={read !== undefined}
        height={sheetMode === "single" ? BOTTOM_SHEET_HEIGHTS.MEDIUM : window.height - 100}
        closeOnDragDown={false}
        onClose={scanAgain}
      >
        {({ onCloseSheet }) =>
          read && (
            <BarcodeLookup componentId={componentId} barcode={read.codeData}>
              {(found) =>
                renderSheet({
                  ...found,
                  codeType: read.codeType,
                  sheetMode,
                  setSheetMode(mode) {
                    if (!isDismissing.current) setSheetMode(mode);
                  },
                  dismissScanner: () => dismiss(onCloseSheet),
                })
              }
            </BarcodeLookup>
          )
        }
      </BottomSheet>
    </>
  );
}
