import { openDatabase, settled } from "#/platform/storage/browserDatabase";
import type { ProtectedStore } from "#/platform/storage/protectedStore";

const DATABASE = "protected";
const TABLE = "values";
const KEY = "key";

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

let opened: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  opened ??= openDatabase(DATABASE, TABLE);
  // A failed opening must not stay for good.
  opened.catch(() => (opened = undefined));
  return opened;
}

/** Set with the first value. Until then no database is opened: creating one would hold up everybody's first start. */
const USED = "protectedStoreIsUsed";
const isUsed = () => localStorage.getItem(USED) !== null;

// The browser opens it while the rest of the program loads. If that fails, so does the first read, which tells of it.
if (isUsed()) open().catch(() => {});

async function table(mode: IDBTransactionMode) {
  return (await open()).transaction(TABLE, mode).objectStore(TABLE);
}

let key: Promise<CryptoKey> | undefined;

/** The key can't be exported, so a copy of the database's files alone reveals nothing. */
function getKey(): Promise<CryptoKey> {
  key ??= (async () => {
    const stored: CryptoKey | undefined = await settled((await table("readonly")).get(KEY));
    if (stored) return stored;
    const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
      "encrypt",
      "decrypt",
    ]);
    // Another tab may have stored its key meanwhile: `add` refuses to replace it, and that one then counts.
    const written = await settled((await table("readwrite")).add(made, KEY)).then(
      () => true,
      () => false,
    );
    return written ? made : settled<CryptoKey>((await table("readonly")).get(KEY));
  })();
  key.catch(() => (key = undefined));
  return key;
}

async function read(name: string): Promise<string | null> {
  const get = async () => settled<Sealed | undefined>((await table("readonly")).get(`value:${name}`));
  const [sealed, ownKey] = await Promise.all([get(), getKey()]);
  if (!sealed) return null;
  const data = await crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, ownKey, sealed.data);
  return new TextDecoder().decode(data);
}

/** What was last read or written. Each request needs the session's token, and the database takes its time. */
const known = new Map<string, Promise<string | null>>();

export const protectedStore: ProtectedStore = {
  async getItem(name) {
    if (!isUsed()) return null;
    const value = known.get(name) ?? read(name);
    known.set(name, value);
    value.catch(() => known.delete(name));
    return value;
  },
  async setItem(name, value) {
    localStorage.setItem(USED, "yes");
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: "AES-GCM", iv },
      await getKey(),
      new TextEncoder().encode(value),
    );
    const sealed: Sealed = { iv, data };
    await settled((await table("readwrite")).put(sealed, `value:${name}`));
    known.set(name, Promise.resolve(value));
  },
  async removeItem(name) {
    if (!isUsed()) return;
    await settled((await table("readwrite")).delete(`value:${name}`));
    known.set(name, Promise.resolve(null));
  },
};
