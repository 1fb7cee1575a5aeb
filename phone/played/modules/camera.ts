import type { Player } from "../Player";

/** The view that reads codes. A journey fires the reads itself. */
export const camera: Player = (app) => ({
  modules: {
    Vibration: { vibrate: (duration: number) => app.ask("vibrate", duration) },
  },
  expoModules: { ExpoCamera: {} },
  expoViews: {
    ExpoCamera: { props: ["facing", "barcodeScannerEnabled"], events: ["onBarcodeScanned", "onMountError"] },
  },
});
