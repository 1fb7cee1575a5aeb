import type { Player } from "../Player";

type Answer = (error: null, value?: unknown) => void;

export const asyncStorage: Player = ({ device: { storage, faults }, clock: { after } }) => {
  const change = (answer: Answer, apply: () => void) =>
    after(0, () => {
      apply();
      answer(null);
    });
  const set = ([key, value]: [string, unknown]) =>
    typeof value === "string" ? storage.set(key, value) : faults.add(`"${key}" is stored as no string.`);
  const get = (key: string) => [key, storage.get(key) ?? null];
  return {
    modules: {
      RNCAsyncStorage: {
        getAllKeys: (answer: Answer) => after(0, () => answer(null, [...storage.keys()])),
        multiGet: (keys: string[], answer: Answer) => after(0, () => answer(null, keys.map(get))),
        multiSet: (pairs: [string, unknown][], answer: Answer) => change(answer, () => pairs.forEach(set)),
        multiRemove: (keys: string[], answer: Answer) =>
          change(answer, () => keys.forEach((key) => storage.delete(key))),
        clear: (answer: Answer) => change(answer, () => storage.clear()),
      },
    },
  };
};
