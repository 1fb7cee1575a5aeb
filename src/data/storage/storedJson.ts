import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getBackend } from "#/data/storage/backend";

/** A value kept as JSON text under a key that nothing else writes. Failures are reported and read as nothing. */
export function storedJson<T>(key: string) {
  return {
    async get(): Promise<T | null> {
      let text: string | null;
      try {
        text = await getBackend().values.getItem(key);
      } catch (error) {
        logErrorAndGetMessage(error, { from: "Storage::getJSON", key });
        return null;
      }
      if (!text) return null;
      try {
        return JSON.parse(text);
      } catch {
        // The parser quotes the text in its message, and the text may be private.
        logErrorAndGetMessage("The stored value is not JSON.", "Storage::parseStorageObject");
        return null;
      }
    },

    async set(value: T | null): Promise<void> {
      try {
        await getBackend().values.setItem(key, JSON.stringify(value));
      } catch (error) {
        logErrorAndGetMessage(error, { from: "Storage::setJSON", key });
      }
    },

    async remove(tag: string): Promise<void> {
      try {
        await getBackend().values.removeItem(key);
      } catch (error) {
        logErrorAndGetMessage(error, tag);
      }
    },
  };
}
