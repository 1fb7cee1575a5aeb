import { randomUUID } from "node:crypto";
import { SharedObject, SharedRef } from "../expoClasses";
import { CACHE, readFile, toUri, writeFile } from "../files";
import type { Player } from "../Player";

/** A picture made smaller is a copy of its file that is said to have the new size. */
export const imageManipulator: Player = (app) => {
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
      const saveAsync = async ({ format }: { format: string }) => {
        const path = `${CACHE}/${randomUUID()}.${format}`;
        writeFile(app.device, path, readFile(app.device, this.uri));
        return { uri: toUri(path), ...this.#size };
      };
      return { saveAsync };
    }
  }
  const manipulate = (uri: string) => new Context(uri);
  return {
    expoModules: { ExpoImageManipulator: { Context, Image: class extends SharedRef {}, manipulate } },
  };
};
