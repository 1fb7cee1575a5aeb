import { SharedObject } from "../expoClasses";
import { readFile } from "../files";
import type { Player } from "../Player";

/** The gallery, into which the app saves pictures. */
export const mediaLibrary: Player = ({ device, clock: { later } }) => {
  const { albums } = device;
  const read = (uri: string) => readFile(device, uri);

  class Album extends SharedObject {
    constructor(readonly pictures: Buffer[]) {
      super();
    }
    static async get(name: string) {
      const pictures = albums.get(name);
      return pictures ? new Album(pictures) : null;
    }
    static create(name: string, uris: string[]) {
      return later(() => void albums.set(name, uris.map(read)));
    }
  }

  class Asset extends SharedObject {
    static create(uri: string, album: Album) {
      return later(() => void album.pictures.push(read(uri)));
    }
  }

  return {
    expoModules: {
      ExpoMediaLibraryNext: {
        Album,
        Asset,
        Query: class extends SharedObject {},
        requestPermissionsAsync: async () => ({ granted: device.allowsPhotos }),
      },
    },
  };
};
