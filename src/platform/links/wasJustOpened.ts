/** In milliseconds. */
const DOUBLE_TAP = 500;

let last = { address: "", at: 0 };

/** Whether this is the second tap of a double tap, which would open another page or mail of the same kind. */
export function wasJustOpened(address: string): boolean {
  const at = Date.now();
  const isSecondTap = address === last.address && at - last.at < DOUBLE_TAP;
  last = { address, at };
  return isSecondTap;
}
