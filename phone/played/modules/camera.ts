import type { Player } from "../Player";

/** The view that reads codes, and Android's question whether the app may. A journey fires the reads itself. */
export const camera: Player = (app) => ({
  modules: {
    PermissionsAndroid: {
      shouldShowRequestPermissionRationale: async () => false,
      requestPermission: async () => (app.device.allowsCamera ? "granted" : "denied"),
    },
    Vibration: { vibrate: (duration: number) => app.ask("vibrate", duration) },
  },
  expoModules: { ExpoCamera: {} },
  expoViews: {
    ExpoCamera: { props: ["facing", "barcodeScannerEnabled"], events: ["onBarcodeScanned", "onMountError"] },
  },
});
