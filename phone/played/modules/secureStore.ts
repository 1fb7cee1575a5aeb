import type { Player } from "../Player";

export const secureStore: Player = ({ device: { secrets }, clock: { later } }) => ({
  expoModules: {
    ExpoSecureStore: {
      getValueWithKeyAsync: (key: string) => later(() => secrets.get(key) ?? null),
      setValueWithKeyAsync: (value: string, key: string) => later(() => void secrets.set(key, value)),
      deleteValueWithKeyAsync: (key: string) => later(() => void secrets.delete(key)),
    },
  },
});
