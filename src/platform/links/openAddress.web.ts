import { safeAddress } from "#/platform/links/safeAddress";
import { wasJustOpened } from "#/platform/links/wasJustOpened";

export async function openAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  if (!safe) return false;
  if (wasJustOpened(safe)) return true;
  if (/^https?:/i.test(safe)) window.open(safe, "_blank", "noopener");
  // Mail and phone open beside the page; a window of their own would stay empty.
  else location.assign(safe);
  return true;
}
