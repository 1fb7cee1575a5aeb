import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getLocalUniqueId, setLocalUniqueId } from "#/data/storage/appValues";
import { device } from "#/platform/device/device";
import { getUuid } from "#/platform/runtime/getUuid";

async function makeId(): Promise<string> {
  try {
    return (await device.getUniqueId()) || getUuid();
  } catch (error) {
    logErrorAndGetMessage(error, "localUniqueId::generateUniqueId");
    return getUuid();
  }
}

async function readOrMakeId(): Promise<string> {
  const stored = await getLocalUniqueId();
  if (stored) return stored;
  const made = await makeId();
  void setLocalUniqueId(made);
  return made;
}

/** Tells this installation from all others, for as long as it is installed. */
export const localUniqueIdPromise = readOrMakeId();
