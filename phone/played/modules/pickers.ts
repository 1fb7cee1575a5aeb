import { CACHE, toPath, toUri, writeFile } from "../files";
import type { Device, Pick } from "../Device";
import type { Player } from "../Player";

/** Nobody but the app empties it. */
export const PICKED = `${CACHE}/ImagePicker`;

/** The camera app, the gallery and the file picker: each hands over the device's `picks`, the first two in the cache. */
export const pickers: Player = ({ device, clock, setState }) => {
  function writePick({ name, content }: Pick): string {
    device.files.set(PICKED, null);
    const path = `${PICKED}/${name}`;
    writeFile(device, path, content);
    return path;
  }
  const handOver = (picks: Device["picks"]) => {
    const assets = picks.splice(0).map((pick) => {
      const { name, type, width = 800, height = 600 } = pick;
      const path = writePick(pick);
      return { uri: toUri(path), name, fileName: name, mimeType: type, width, height };
    });
    return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
  };
  /** What is picked may be handed over before the app is in front again. */
  function visit(): void {
    setState("background");
    clock.after(50, () => setState("active"));
  }
  const pick = () => {
    visit();
    const picks = device.picks.splice(0);
    return new Promise<void>((resolve) => clock.after(device.copyTime, resolve)).then(() => handOver(picks));
  };
  return {
    expoModules: {
      ExponentImagePicker: {
        requestCameraPermissionsAsync: async () => ({ granted: true, status: "granted" }),
        async launchCameraAsync() {
          if (device.lostPicks.length === 0) return pick();
          device.lostPicks.splice(0).forEach(writePick);
          return new Promise(() => {});
        },
        launchImageLibraryAsync: pick,
      },
      ExpoDocumentPicker: {
        async getDocumentAsync({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) {
          if (copyToCacheDirectory) device.faults.add("Android stands still while the picker copies a file");
          visit();
          const [document] = device.picks.splice(0);
          if (!document) return { canceled: true, assets: null };
          const { name, type, content } = document;
          const uri = `content://documents/${encodeURIComponent(name)}`;
          device.files.set(toPath(uri), content);
          return { canceled: false, assets: [{ uri, name, mimeType: type }] };
        },
      },
    },
  };
};
