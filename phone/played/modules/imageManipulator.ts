import { randomUUID } from "node:crypto";
import { SharedObject, SharedRef } from "../expoClasses";
import { CACHE, readFile, toUri, writeFile } from "../files";
import type { Player } from "../Player";

/** A picture made smaller is a copy of its file that is said to have the new size. As on older phones, HEIC can't be read. */
export const imageManipulator: Player = (app) => {
  /** Pictures that are read and not yet saved. A photo takes 50 MB and more. */
  let inMemory = 0;

  class Context extends SharedObject {
    #size = {};

    constructor(private readonly uri: string) {
      super();
    }
    resize(size: object) {
      app.ask("resize", size);
      this.#size = size;
      return this;
    }
    rotate(degrees: number) {
      app.ask("rotate", degrees);
      return this;
    }

    async renderAsync() {
      if (this.uri.endsWith(".heic")) {
        inMemory -= 1;
        throw new Error("Could not get the image");
      }
      const saveAsync = async ({ format }: { format: string }) => {
        const path = `${CACHE}/${randomUUID()}.${format}`;
        await app.clock.later(() => writeFile(app.device, path, readFile(app.device, this.uri)));
        inMemory -= 1;
        return { uri: toUri(path), ...this.#size };
      };
      return { saveAsync };
    }
  }
  const manipulate = (uri: string) => {
    inMemory += 1;
    if (inMemory > 1) app.device.faults.add("Several photos fill the memory at once.");
    return new Context(uri);
  };
  return {
    expoModules: { ExpoImageManipulator: { Context, Image: class extends SharedRef {}, manipulate } },
  };
};
