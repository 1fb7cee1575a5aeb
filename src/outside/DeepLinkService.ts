import { env } from "#/config/environment";
import { Analytics } from "#/outside/Analytics";
import type { AuthUser } from "#/outside/AuthUser";
import { describeLink } from "#/outside/describeLink";
import { logger } from "#/outside/logger";
import { makeCaller } from "#/outside/makeCaller";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import {
  conversionService,
  type LinkEvent,
  type LinkParams,
  onLinkOpened,
} from "#/platform/services/deepLinks";

const RETRY_DELAY = 500;

const service = env.keys.deepLinks ? conversionService : null;

const call = makeCaller({
  tag: "branch",
  getService: () => service,
  offNote: "[DeepLinkService] off: it has no key",
});

const isEmpty = (params: LinkParams) => Object.keys(params).length === 0;

async function getAttributionParams(): Promise<LinkParams | null> {
  const params = await call("getAttributionParams", async ({ getFirstReferringParams }) => {
    const first = await getFirstReferringParams();
    if (!first || !isEmpty(first)) return first;
    // The service may still be asking for them.
    await timeoutPromise(RETRY_DELAY);
    return getFirstReferringParams();
  });
  return params ?? null;
}

/** Links that lead into the app, and what became of the people who followed them. */
export const DeepLinkService = {
  /** Calls back with the link that opened the app and with those that follow. */
  subscribe(listener: (event: LinkEvent) => void): void {
    // Where the service has no library, the app's own address is the link.
    if (service || !conversionService) onLinkOpened(listener);
  },

  /** What brought the person to install the app. */
  getAttributionParams,

  /** Null also when they take too long: nobody should wait for them. */
  async getAttributionParamsWithTimeout(timeout = 2000): Promise<LinkParams | null> {
    const start = Date.now();
    const reading = getAttributionParams().then((params) => {
      if (params) {
        const resolveTime = Date.now() - start;
        Analytics.trackEvent("Metadata::branch.attribution", { params: describeLink(params), resolveTime });
      }
      return { params };
    });
    const first = await Promise.race([reading, timeoutPromise(timeout)]);
    if (first) return first.params;
    logger.error("Couldn't get attribution params in time", { from: "branch::getAttributionParams" });
    return null;
  },

  logCreateOrganizationEvent: () =>
    call("logCreateOrganizationEvent", (service) => service.logRegistration()),

  logCreateWorkOrderEvent: () => call("logCreateWorkOrderEvent", (service) => service.logLevel("WORK_ORDER")),

  logCreate5thWorkOrderEvent: () =>
    call("logCreate5thWorkOrderEvent", (service) => service.logAchievement("FIFTH_WORK_ORDER_CREATED")),

  logAction: (action: string, kind: string) =>
    call("logAction", (service) => service.logViewedItem(`${kind}__${action}`)),

  logout: () => call("logout", (service) => service.logout()),

  async setUser(user?: string | AuthUser | null): Promise<void> {
    const id = typeof user === "string" ? user : user && String(user.user.id);
    if (id) await call("setUser", (service) => service.setIdentity(id));
  },
};
