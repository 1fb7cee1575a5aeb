import { appActions } from "#/data/appActions";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getOrganizationId } from "#/data/storage/sessionValues";
import { migrations, nameOrganization, namePerson } from "#/data/store/migrations";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { keyValueStore } from "#/platform/storage/keyValueStore";

// Each person's state lies under a key of its own: a JSON record of JSON texts, one for each slice.

const VERSION = 2;

/** Earlier versions kept one state under this name, that of whoever was signed in. */
const SHARED_KEY = "root";

const getKey = (userId: number) => `${SHARED_KEY}:${userId}`;

/** What the device had no room for, by key. It lasts only while the app runs. */
const unwritten = new Map<string, string>();

/** The keys whose text couldn't be read in this run. Nothing is written over it: the next run may read it. */
const unread = new Set<string>();
export const isUnread = (userId: number): boolean => unread.has(getKey(userId));

/** Before the second and the third try, in milliseconds. */
const PAUSES = [200, 1000];

/** The text of this key, which belongs to the state of `owner`. */
async function read(key: string, owner: string): Promise<string | null> {
  for (const pause of PAUSES)
    try {
      return await keyValueStore.getItem(key);
    } catch {
      await timeoutPromise(pause);
    }
  try {
    return await keyValueStore.getItem(key);
  } catch (error) {
    unread.add(owner);
    throw error;
  }
}

/** By the identity of the slices: most of them stay the same from one change to the next. */
const texts = new WeakMap<object, string>();

function toText(slice: object): string {
  const text = texts.get(slice) ?? JSON.stringify(slice);
  texts.set(slice, text);
  return text;
}

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

export const serializeState = (slices: object): string =>
  JSON.stringify(mapValues({ ...slices, _persist: { version: VERSION } }, toText));

/**
 * What `restore` makes of the slices that the person has left on this device. What can't be read or restored is
 * reported, and counts as nothing.
 */
export async function readState<State>(
  userId: number,
  restore: (slices: Record<string, unknown>) => State,
): Promise<State> {
  const key = getKey(userId);
  try {
    const text = unwritten.get(key) ?? (await read(key, key));
    const { _persist, ...state } = mapValues<string, unknown>(JSON.parse(text || "{}"), JSON.parse);
    const version = Number(Object(_persist).version ?? 0);
    const migrated = Object.entries(migrations)
      .filter(([target]) => Number(target) > version)
      .reduce((last, [, migrate]) => migrate(last), namePerson(state, userId));
    const organizationId = await getOrganizationId();
    return restore(organizationId === null ? migrated : nameOrganization(migrated, organizationId));
  } catch (error) {
    // The parser quotes the text in its message, and the text may be private.
    const cause = error instanceof SyntaxError ? "The stored state is not JSON." : error;
    logErrorAndGetMessage(cause, "Store::readState");
    return restore({});
  }
}

/** Resolves to whether the device has taken the text. The person is told once if it hasn't. */
export async function writeState(userId: number, text: string): Promise<boolean> {
  const key = getKey(userId);
  try {
    if (unread.has(key)) throw new Error("What is stored could not be read.");
    await keyValueStore.setItem(key, text);
    unwritten.delete(key);
    return true;
  } catch (error) {
    if (!unwritten.has(key)) {
      logErrorAndGetMessage(error, "Store::writeState");
      appActions.tellNothingIsSaved(unread.has(key) ? "unread" : "full");
    }
    unwritten.set(key, text);
    return false;
  }
}

export async function removeState(userId: number): Promise<void> {
  unwritten.delete(getKey(userId));
  unread.delete(getKey(userId));
  await keyValueStore.removeItem(getKey(userId));
}

/** Gives the state of an earlier version to the person who was signed in with it. Without one it belongs to nobody. */
export async function takeOverSharedState(userId: number | undefined): Promise<void> {
  const key = getKey(userId ?? 0);
  const text = await read(SHARED_KEY, key);
  if (text === null) return;
  const isTaken = !userId || (await read(key, key)) !== null;
  if (isTaken || (await writeState(userId, text))) await keyValueStore.removeItem(SHARED_KEY);
}
