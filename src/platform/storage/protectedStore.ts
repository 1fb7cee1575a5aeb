import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** Secrets kept on the device, unreadable to other apps and in backups. Keys: letters, digits, ".", "-", "_". */
export interface ProtectedStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** The system's key store encrypts the values. */
export const protectedStore: ProtectedStore = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value),
  removeItem: (key) => deleteItemAsync(key),
};
