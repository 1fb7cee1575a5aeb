import type { IncomingMessage } from "node:http";

/**
 * Whether a program or the app's own page asks. Any page in the developer's browser can reach this machine too: it gives
 * itself away by its `Origin`, or by its `Host` where it has pointed its own name here.
 */
export function isLocalRequest({ headers: { host, origin } }: IncomingMessage): boolean {
  if (!host || !/^(localhost|127\.0\.0\.1)(:\d+)?$/.test(host)) return false;
  return origin === undefined || origin === `http://${host}`;
}
