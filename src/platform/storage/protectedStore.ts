import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** Secrets kept on the device, unreadable to other apps and in backups. Keys: letters, digits, ".", "-", "_". */
export interface ProtectedStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** On some phones the system's key breaks for good, mostly with an update of theirs. This names a second one. */
const SPARE = { keychainService: "spare" };

/** The system's key store encrypts the values. */
export const protectedStore: ProtectedStore = {
  getItem: async (key) => (await getItemAsync(key)) ?? getItemAsync(key, SPARE),
  async setItem(key, value) {
    try {
      // What lies there is older, and would count once this is gone: perhaps somebody else's session.
      await deleteItemAsync(key, SPARE);
      await setItemAsync(key, value);
    } catch {
      await deleteItemAsync(key);
      await setItemAsync(key, value, SPARE);
    }
  },
  async removeItem(key) {
    await deleteItemAsync(key);
    await deleteItemAsync(key, SPARE);
  },
};
