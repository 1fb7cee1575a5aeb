import { safeAddress } from "#/platform/links/safeAddress";
import { wasJustOpened } from "#/platform/links/wasJustOpened";

export async function openAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  if (!safe) return false;
  if (wasJustOpened(safe)) return true;
  // Some seconds after the press, such as for a long report, browsers let no page open a window any more. Mail and phone
  // open beside the page; a window of their own would stay empty.
  const mayOpenWindow = navigator.userActivation?.isActive !== false;
  if (mayOpenWindow && /^https?:/i.test(safe)) window.open(safe, "_blank", "noopener");
  else location.assign(safe);
  return true;
}
