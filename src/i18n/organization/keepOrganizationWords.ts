import { makeListeners } from "#/platform/runtime/makeListeners";

const isSame = (one: object, other: object): boolean =>
  JSON.stringify(Object.entries(one).toSorted()) === JSON.stringify(Object.entries(other).toSorted());

/**
 * A flat record of the organization's own words. It is kept on the device, so that the words are there at the next
 * start and without a connection.
 */
export function keepOrganizationWords<Words extends object>(
  defaults: Words,
  stored: { get: () => Promise<Words | null>; set: (words: Words) => Promise<void> },
) {
  let words = defaults;
  const listeners = makeListeners<[Words]>();

  function set(next: Words | null | undefined): void {
    const complete = { ...defaults, ...next };
    if (isSame(words, complete)) return;
    words = complete;
    void stored.set(words);
    listeners.call(words);
  }

  return {
    /** Resolves when the words of the last session are there. */
    ready: stored.get().then(set),
    get: (): Words => words,
    /** Null brings the defaults back. */
    set,
    /** Returns the remover. */
    subscribe: listeners.add,
  };
}
