import { CACHE, toUri, writeFile } from "../files";
import type { Device } from "../Device";
import type { Player } from "../Player";

/** The camera app, the gallery and the file picker: each hands over the device's `picks`, copied into the cache. */
export const pickers: Player = ({ device, clock }) => {
  const handOver = (picks: Device["picks"]) => {
    const assets = picks.splice(0).map(({ name, type, content, width = 800, height = 600 }) => {
      const path = `${CACHE}/${name}`;
      writeFile(device, path, content);
      return { uri: toUri(path), name, fileName: name, mimeType: type, width, height };
    });
    return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
  };
  const pick = () => clock.later(() => handOver(device.picks));
  return {
    expoModules: {
      ExponentImagePicker: {
        requestCameraPermissionsAsync: async () => ({ granted: true, status: "granted" }),
        launchCameraAsync: pick,
        launchImageLibraryAsync: pick,
        getPendingResultAsync: async () => (device.lostPicks.length > 0 ? handOver(device.lostPicks) : null),
      },
      ExpoDocumentPicker: { getDocumentAsync: pick },
    },
  };
};
