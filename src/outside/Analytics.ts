import { getEndpoints } from "#/config/endpoints";
import { env } from "#/config/environment";
import { analyticsClient } from "#/outside/analyticsClient";
import type { AuthUser } from "#/outside/AuthUser";
import { makeDevLogger } from "#/outside/logger";
import { noteOnConsole, noteOnce } from "#/outside/noteOnConsole";
import { safely } from "#/outside/safely";
import { SupportChat } from "#/outside/SupportChat";
import { withoutSecrets } from "#/outside/withoutSecrets";
import { onNavigationEvent } from "#/platform/navigation/events";

const ANALYTICS_ENABLED = env.analytics.enabled;
const log = makeDevLogger("Analytics");

/** Whom `setUserProperty` means without an id. */
let currentUserId: number | undefined;

/** Runs the call where the service has a key. */
function call(name: string, run: () => unknown): void {
  if (getEndpoints().segment) void safely(`Analytics::${name}`, run);
  else noteOnce("[Analytics] off: it has no key");
}

const getSegmentGroupProperty = ({ id }: { id: number }) => ({
  organizationId: String(id),
  groupType: "Organization",
});

function sendEvent(event: string, properties: object = {}): void {
  const cleaned = withoutSecrets(properties);
  log(event, cleaned);
  call("trackEvent", () => analyticsClient.track(event, cleaned));
  void SupportChat.logEvent(event, cleaned);
}

const whenEnabled =
  <Arguments extends unknown[]>(run: (...args: Arguments) => void) =>
  (...args: Arguments): void => {
    if (ANALYTICS_ENABLED) run(...args);
  };

const trackEvent = whenEnabled(sendEvent);

/** How the app is used. Events carry ids and choices, never what people have written. */
export const Analytics = {
  /** Runs when the app loads, and again when another server is chosen. */
  initAnalytics(): void {
    currentUserId = undefined;
    if (!getEndpoints().segment) return;
    void safely("Analytics:Setup", async () => {
      await analyticsClient.start();
      noteOnConsole("[Analytics] ready, enabled:", ANALYTICS_ENABLED);
    });
  },

  setUser: whenEnabled((authUser?: AuthUser | null) => {
    currentUserId = authUser?.user.id;
    if (!authUser) return;
    const { user, organization } = authUser;
    call("setUser", () => {
      const identified = analyticsClient.identify(String(user.id), {
        createdAt: user.createdAt,
        ...(organization && {
          organizationId: String(organization.id),
          organizationRole: organization.role,
        }),
      });
      const grouped =
        organization && analyticsClient.group(String(organization.id), getSegmentGroupProperty(organization));
      return Promise.all([identified, grouped]);
    });
  }),

  /** Without an id, the traits belong to whom `setUser` named last; where there is nobody, nothing is sent. */
  setUserProperty: whenEnabled((traits: object, userId: number | undefined = currentUserId) => {
    if (!userId) return;
    currentUserId = userId;
    call("setUserProperty", () => analyticsClient.identify(String(userId), withoutSecrets(traits)));
  }),

  trackEvent,
  trackScreen: (name: string, properties?: object) => trackEvent(`Screen::${name}`, properties),
  /** A change that a person makes: "workorder.updatestatus". */
  trackMutation: (name: string, properties?: object) => trackEvent(`Mutation::${name}`, properties),

  reset: whenEnabled(() => {
    currentUserId = undefined;
    call("reset", () => analyticsClient.reset());
  }),
};

Analytics.initAnalytics();

onNavigationEvent("componentDidAppear", ({ componentName }) => {
  // The work-order list reports by itself, with the view that it shows.
  if (componentName === "screens.workorders" || componentName.startsWith("topbar.")) return;
  sendEvent(`Screen::${componentName}`);
});
