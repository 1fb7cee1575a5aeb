import type { ReactNode } from "react";
import type { PickedAsset, PickedPart } from "#/layouts/props/entities";

export interface BarcodeReadResult {
  /** What the code says. */
  codeData: string;
  /** The kind of code. */
  codeType: string;
  dismissScanner: () => Promise<void>;
  /** Lets the scanner read again. */
  resetScanner: () => void;
}

type SheetMode = "single" | "list";

/** What a scanned code belongs to. */
type BarcodeParent =
  | (PickedAsset & { __typename: "Asset" })
  | { __typename: "PartSku"; id: number; parts?: { data: PickedPart[] } | null };

export interface BarcodeSheetArguments extends Pick<BarcodeReadResult, "codeData" | "codeType"> {
  /** Absent where nothing carries the code. */
  barcodeParent?: BarcodeParent | null;
  dismissScanner: () => Promise<void>;
  sheetMode: SheetMode;
  setSheetMode: (mode: SheetMode) => void;
}

export interface BarcodeScreenProps {
  "modals.barcodescanner": { onBarcodeRead: (result: BarcodeReadResult) => void };
  "modals.barcodesearch": { renderSheet: (sheet: BarcodeSheetArguments) => ReactNode };
  "modals.barcodeviewer": { entityName: string; barcodeValue: string };
}
