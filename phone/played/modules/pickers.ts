import { CACHE, toUri, writeFile } from "../files";
import type { Player } from "../Player";

/** The camera app, the gallery and the file picker: each hands over the device's `picks`, copied into the cache. */
export const pickers: Player = ({ device, clock }) => {
  const pick = () =>
    clock.later(() => {
      const assets = device.picks.splice(0).map(({ name, type, content, width = 800, height = 600 }) => {
        const path = `${CACHE}/${name}`;
        writeFile(device, path, content);
        return { uri: toUri(path), name, fileName: name, mimeType: type, width, height };
      });
      return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
    });
  return {
    expoModules: {
      ExponentImagePicker: {
        requestCameraPermissionsAsync: async () => ({ granted: true, status: "granted" }),
        launchCameraAsync: pick,
        launchImageLibraryAsync: pick,
      },
      ExpoDocumentPicker: { getDocumentAsync: pick },
    },
  };
};
