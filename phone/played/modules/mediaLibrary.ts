import { SharedObject } from "../expoClasses";
import type { Player } from "../Player";

/** Enough for the library to load. No journey saves a picture. */
export const mediaLibrary: Player = () => ({
  expoModules: {
    ExpoMediaLibraryNext: {
      Album: class extends SharedObject {},
      Asset: class extends SharedObject {},
      Query: class extends SharedObject {},
    },
  },
});
