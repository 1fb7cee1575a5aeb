import type { Player } from "../Player";

interface Options {
  keychainService?: string;
}

const getName = (key: string, { keychainService = "" }: Options = {}) => keychainService + key;

/** One key of the system's encrypts all that names no other. */
export const secureStore: Player = ({ device, clock: { later } }) => {
  const { secrets } = device;
  function useKey({ keychainService }: Options = {}) {
    if (device.isKeyBroken && !keychainService) throw new Error("Keystore operation failed");
  }
  return {
    expoModules: {
      ExpoSecureStore: {
        getValueWithKeyAsync: (key: string, options?: Options) =>
          later(() => {
            const value = secrets.get(getName(key, options));
            if (value !== undefined) useKey(options);
            return value ?? null;
          }),
        setValueWithKeyAsync: (value: string, key: string, options?: Options) =>
          later(() => {
            useKey(options);
            secrets.set(getName(key, options), value);
          }),
        deleteValueWithKeyAsync: (key: string, options?: Options) =>
          later(() => void secrets.delete(getName(key, options))),
      },
    },
  };
};
