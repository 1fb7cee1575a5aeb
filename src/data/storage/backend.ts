import { EphemeralStorage } from "#/data/storage/EphemeralStorage";
import { type KeyValueStore, keyValueStore } from "#/platform/storage/keyValueStore";
import { type ProtectedStore, protectedStore } from "#/platform/storage/protectedStore";

interface Backend {
  values: KeyValueStore;
  /** Tokens: whoever holds one is signed in. */
  secrets: ProtectedStore;
  /** Reads of secrets under way, shared by everyone who asks meanwhile. */
  reads: Map<string, Promise<string | null>>;
}

let backend: Backend = { values: keyValueStore, secrets: protectedStore, reads: new Map() };
let ephemeral = false;

export const getBackend = (): Backend => backend;

export const isEphemeralStorage = (): boolean => ephemeral;

/** From now on nothing that the app stores outlives the process. There is no way back but a restart. */
export function switchToEphemeralStorage(): void {
  backend = { values: new EphemeralStorage(), secrets: new EphemeralStorage(), reads: new Map() };
  ephemeral = true;
}
