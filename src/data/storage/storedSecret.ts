import { getBackend, isEphemeralStorage } from "#/data/storage/backend";

/** A text in protected storage; an empty one is no secret. Failures reach the caller. */
export function storedSecret(key: string) {
  let moving: Promise<void> | undefined;

  /** Earlier versions kept the secret as a plain value. */
  async function movePlainValue() {
    const { values, secrets } = getBackend();
    const plain = await values.getItem(key);
    if (plain === null) return;
    if (plain && !(await secrets.getItem(key))) await secrets.setItem(key, plain);
    await values.removeItem(key);
  }

  async function openStore() {
    if (!isEphemeralStorage()) {
      moving ??= movePlainValue();
      try {
        await moving;
      } catch (error) {
        moving = undefined;
        throw error;
      }
    }
    return getBackend().secrets;
  }

  return {
    /** Everyone who asks while a read is under way gets its result. */
    get(): Promise<string | null> {
      const { reads } = getBackend();
      const underWay = reads.get(key);
      if (underWay) return underWay;
      const read = openStore()
        .then((secrets) => secrets.getItem(key))
        .finally(() => reads.delete(key));
      reads.set(key, read);
      return read;
    },

    async set(value: string | null | undefined): Promise<void> {
      const secrets = await openStore();
      await (value ? secrets.setItem(key, value) : secrets.removeItem(key));
      // A read that began before may still bring the old value: nobody else may join it.
      getBackend().reads.delete(key);
    },
  };
}
