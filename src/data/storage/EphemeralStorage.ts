import type { KeyValueStore } from "#/platform/storage/keyValueStore";

/** Values that last as long as the process. */
export class EphemeralStorage implements KeyValueStore {
  #values = new Map<string, string>();

  #get = (key: string) => this.#values.get(key) || null;

  async getItem(key: string) {
    return this.#get(key);
  }

  async setItem(key: string, value: string) {
    this.#values.set(key, value);
  }

  async removeItem(key: string) {
    this.#values.delete(key);
  }

  async multiGet(keys: readonly string[]) {
    return keys.map((key) => [key, this.#get(key)] as const);
  }

  async multiSet(pairs: readonly (readonly [string, string])[]) {
    for (const [key, value] of pairs) this.#values.set(key, value);
  }

  async multiRemove(keys: readonly string[]) {
    for (const key of keys) this.#values.delete(key);
  }

  async mergeItem(): Promise<void> {
    throw new Error("Merge is not supported.");
  }

  async multiMerge(): Promise<void> {
    throw new Error("Merge is not supported.");
  }

  async clear() {
    this.#values.clear();
  }

  async getAllKeys() {
    return [...this.#values.keys()];
  }
}
