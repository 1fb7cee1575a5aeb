import { safeAddress } from "#/platform/safeAddress";

export async function openAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  if (!safe) return false;
  window.open(safe, "_blank", "noopener");
  return true;
}
