import { versionString } from "#/config/appVersion";
import { env } from "#/config/environment";
import { onUncaughtError } from "#/platform/runtime/uncaughtErrors";
import { ensureError } from "#/outside/ensureError";
import { isIgnoredReport } from "#/outside/isIgnoredReport";
import { makeOutbox } from "#/outside/makeOutbox";
import { noteOnConsole, noteOnce } from "#/outside/noteOnConsole";
import { parseStack } from "#/outside/parseStack";
import { cleanText, withoutSecrets } from "#/outside/withoutSecrets";
import { isIOS } from "#/platform/device/device";
import { serviceOrigin } from "#/platform/network/serviceOrigin";

type Level = "info" | "warning" | "error";

const accessToken = env.keys.errorReporting;
const otherPlatform = serviceOrigin ? "browser" : "android";
const platform = isIOS ? "ios" : otherPlatform;

let person: { id: string } | undefined;

/** Nothing waits long: an error is often the last thing that an app does. */
const outbox = makeOutbox<object>({
  url: env.errorReportingUrl,
  makeBody: ([data]) => ({ access_token: accessToken, data }),
  batch: 1,
  delay: 500,
  flushAt: 20,
});

function describe(value: string | Error) {
  if (typeof value === "string") return { message: { body: cleanText(value) } };
  const exception = { class: value.name, message: cleanText(value.message) };
  return { trace: { exception, frames: parseStack(value.stack) } };
}

function report(level: Level, value: string | Error, context?: object): void {
  if (__DEV__) console.warn(`[Logger] ${level}:`, value, context ?? "");
  if (!accessToken) {
    noteOnce("[Logger] error reporting is off: it has no key");
    return;
  }
  if (isIgnoredReport(String(value), context)) return;
  outbox.add({
    level,
    environment: env.ERROR_REPORTING_ENVIRONMENT,
    timestamp: Math.round(Date.now() / 1000),
    platform,
    language: "javascript",
    code_version: `${versionString}-${platform}`,
    client: { javascript: { source_map_enabled: true, code_version: `${versionString}-${platform}` } },
    person,
    body: describe(value),
    custom: withoutSecrets(context ?? {}),
  });
}

/**
 * Tells the makers of the app what went wrong. The context says where (`from`) and with which ids; it never carries
 * secrets or what people have written.
 */
export const logger = {
  info: (message: string, context: object = {}): void => report("info", message, context),
  warn: (message: string, context: object = {}): void => report("warning", message, context),
  error: (error: unknown, context: object = {}): void => report("error", ensureError(error), context),

  setUser(authUser?: { user?: { id: number } | null } | null): void {
    person = authUser?.user ? { id: String(authUser.user.id) } : undefined;
  },
};

if (accessToken) {
  onUncaughtError((error) => {
    report("error", ensureError(error));
    return outbox.flush();
  });
  noteOnConsole(`[Logger] error logging enabled. Env: ${env.ERROR_REPORTING_ENVIRONMENT}`);
}

/**
 * A logger for developers of one area. It prints in development only, and only where the area is asked for:
 * EXPO_PUBLIC_DEV_LOGS=GRAPHQL,OKTA
 */
export function makeDevLogger(area: string): (...values: unknown[]) => void {
  const wanted = (process.env.EXPO_PUBLIC_DEV_LOGS ?? "").split(",");
  const isOn = __DEV__ && wanted.includes(area.toUpperCase());
  return isOn ? (...values) => console.debug(`[${area}]`, ...values) : () => {};
}
