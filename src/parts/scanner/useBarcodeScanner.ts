import { useEffect, useEffectEvent, useReducer } from "react";
import type { LayoutRectangle } from "react-native";
import type { BarcodeReadResult } from "#/layouts/props/barcodes";
import { Analytics } from "#/outside/Analytics";
import { barcodeScannerReducer, IDLE } from "#/parts/scanner/barcodeScannerReducer";
import { triggerHaptic } from "#/platform/device/haptics";
import type { CodeRead } from "#/platform/media/CodeCamera";

/** In milliseconds. A code that isn't read for so long is lost. Android reports one that lies still only every 500. */
const DROP_TIME = 1000;

/** Accepts a code that is held in the scanning area for a moment, and then no other until it is reset. */
export function useBarcodeScanner(onAccept: (read: Omit<BarcodeReadResult, "dismissScanner">) => void) {
  const [state, dispatch] = useReducer(barcodeScannerReducer, IDLE);
  const { data, codeType, lastValidReadTimestamp, readConfirmed } = state;

  useEffect(() => {
    if (readConfirmed || lastValidReadTimestamp === null) return undefined;
    const timer = setTimeout(() => dispatch({ type: "CROSSHAIR_TIMEOUT_END" }), DROP_TIME);
    return () => clearTimeout(timer);
  }, [lastValidReadTimestamp, readConfirmed]);

  const accept = useEffectEvent(() => {
    if (data === null || codeType === null) return;
    triggerHaptic("codeRead");
    onAccept({ codeData: data, codeType, resetScanner: () => dispatch({ type: "RESET_STATE" }) });
    Analytics.trackEvent("Barcode::Read");
  });
  useEffect(() => {
    if (readConfirmed) accept();
  }, [readConfirmed]);

  return {
    hasData: data !== null,
    readConfirmed,
    onRead: ({ data, type, corners }: CodeRead) =>
      dispatch({ type: "REGISTER_DATA", data, codeType: type, points: corners, now: Date.now() }),
    onScanningAreaLayout: (scanningArea: LayoutRectangle) =>
      dispatch({ type: "SET_SCANNING_AREA", scanningArea }),
  };
}
