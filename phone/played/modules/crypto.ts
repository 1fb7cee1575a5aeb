import { createHash, randomFillSync, randomUUID } from "node:crypto";
import { SharedObject } from "../expoClasses";
import type { Player } from "../Player";

export const crypto: Player = () => ({
  expoModules: {
    ExpoCrypto: {
      randomUUID: () => randomUUID(),
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      digestStringAsync: async (
        algorithm: string,
        text: string,
        { encoding }: { encoding: "hex" | "base64" },
      ) => createHash(algorithm).update(text).digest(encoding),
    },
    ExpoCryptoAES: {
      EncryptionKey: class extends SharedObject {},
      SealedData: class extends SharedObject {},
    },
  },
});
