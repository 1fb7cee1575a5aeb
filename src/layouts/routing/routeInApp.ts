import { setGplProcedureUid } from "#/data/storage/appValues";
import {
  getAuthToken,
  getAuthTokenOrganization,
  getAuthUser,
  getOrganizationId,
} from "#/data/storage/sessionValues";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { getCurrentLocale, i18n } from "#/i18n/i18n";
import { getAuthRoot } from "#/layouts/auth";
import { getConversation } from "#/layouts/conversations";
import { isForm } from "#/layouts/forms";
import { getOrganizationTeamsPeople, switchOrganization } from "#/layouts/organization";
import { getPartList } from "#/layouts/parts";
import { getFormTemplateDetails, getGplImportProcedure } from "#/layouts/procedures";
import { CredentialType } from "#/layouts/props/auth";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import {
  getCurrentRootHandlerName,
  isFirstRootChosen,
  setAuthRoot,
  setOnboardingRoot,
} from "#/layouts/roots";
import { routeOrganizationInviteLink, routeWorkOrderInviteLink } from "#/layouts/routing/invitations";
import type { LinkRecord, LinkType } from "#/layouts/routing/LinkRecord";
import type { ScreenName } from "#/layouts/screens";
import { setNavigationTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID, type HomeTabId } from "#/layouts/tabs";
import { getCreateWorkOrder, getWorkOrderDetails } from "#/layouts/workOrders";
import { getWorkRequestDetails } from "#/layouts/workRequests";
import { describeLink } from "#/outside/describeLink";
import { logger } from "#/outside/logger";
import { showAlert } from "#/platform/controls/showAlert";
import { onNavigationEvent } from "#/platform/navigation/events";
import { getTree, navigation } from "#/platform/navigation/navigation";
import { activeStack, findStack, type Screen } from "#/platform/navigation/tree";
import type { ComponentLayout } from "#/platform/navigation/types";

const { TAB_ASSETS, TAB_CONVERSATIONS, TAB_SETTINGS, TAB_WORK_ORDERS } = HOME_TAB_ID;

interface TabRoute {
  tab: HomeTabId;
  /** What opens on the tab; null where the link doesn't say which. */
  getScreen?: (link: LinkRecord) => ComponentLayout | null;
}

interface RootRoute {
  /** Takes the place of whatever is on screen. */
  replaceRoot: (link: LinkRecord) => Promise<void>;
}

/** Links carry ids as numbers or as texts, and 0 or nothing for none. */
const toId = (value: string | number | null | undefined): number | undefined => Number(value) || undefined;

const open = (
  value: string | number | null | undefined,
  getLayout: (id: number) => ComponentLayout,
): ComponentLayout | null => {
  const id = toId(value);
  return id ? getLayout(id) : null;
};

/** A link that signs in: the carousel opens with the credential filled in. */
async function routeAuthInApp({ cr, credentialType }: LinkRecord): Promise<void> {
  if (await getAuthToken()) return;
  const type = Object.values(CredentialType).find((known) => known === credentialType);
  if (cr && type) await setAuthRoot(getAuthRoot("AUTH_CAROUSEL", { credential: String(cr), type }));
}

/** For signed-out people it waits until they have signed in. */
export async function routeGplProcedureImport({ gpl_procedure_uid: uid }: LinkRecord): Promise<void> {
  const gplProcedureUid = String(uid ?? "");
  if (await getAuthToken()) {
    await setOnboardingRoot(getGplImportProcedure({ gplProcedureUid }));
    return;
  }
  await setGplProcedureUid(gplProcedureUid);
  await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
}

const routes: Readonly<Record<LinkType, TabRoute | RootRoute>> = {
  ASSETS: { tab: TAB_ASSETS },
  AUTH: { replaceRoot: routeAuthInApp },
  CONVERSATION: {
    tab: TAB_CONVERSATIONS,
    getScreen: ({ conversationId }) => open(conversationId, (id) => getConversation(id)),
  },
  CONVERSATIONS: { tab: TAB_CONVERSATIONS },
  GPL_IMPORT_PROCEDURE: { replaceRoot: routeGplProcedureImport },
  ORGANIZATION_INVITE_LINK: { replaceRoot: routeOrganizationInviteLink },
  PARTS: { tab: TAB_SETTINGS, getScreen: getPartList },
  PROCEDURE: {
    tab: TAB_SETTINGS,
    getScreen: ({ procedureId }) => open(procedureId, getFormTemplateDetails),
  },
  TEAMS_PEOPLE: { tab: TAB_SETTINGS, getScreen: getOrganizationTeamsPeople },
  WORK_ORDER: {
    tab: TAB_WORK_ORDERS,
    getScreen: ({ workOrderId }) => open(workOrderId, (id) => getWorkOrderDetails(id)),
  },
  WORK_ORDER_COMMENT: {
    tab: TAB_WORK_ORDERS,
    getScreen: ({ workOrderId }) =>
      open(workOrderId, (id) => getWorkOrderDetails(id, IDETAILS_TAB_SELECTED.COMMENTS)),
  },
  WORK_ORDER_CREATE: { tab: TAB_WORK_ORDERS, getScreen: () => getCreateWorkOrder() },
  WORK_ORDER_INVITE_LINK: { replaceRoot: routeWorkOrderInviteLink },
  WORK_ORDERS: { tab: TAB_WORK_ORDERS },
  WORK_REQUEST: {
    tab: TAB_WORK_ORDERS,
    getScreen: ({ workOrderId, workRequestId }) =>
      open(workOrderId, (id) => getWorkOrderDetails(id)) ??
      open(workRequestId, (id) => getWorkRequestDetails(id)),
  },
};

/**
 * On a shared device the list of people stays until somebody signs in: they haven't followed the link. In offline mode the
 * tabs stay, since they lead out of it.
 */
async function followToRoot({ replaceRoot }: RootRoute, link: LinkRecord) {
  const isIdleWorkstation = !(await getAuthToken()) && !!(await getAuthTokenOrganization());
  if (isIdleWorkstation) return;
  if (isOffline(store.getState()))
    showAlert(i18n.t("offline::offlineErrorView.title"), i18n.t("offline::tryAgain"));
  else await replaceRoot(link);
}

/** Right after a sign-in only the person's own record names it. */
const findOrganizationId = async () =>
  (await getOrganizationId()) ?? (await getAuthUser())?.organization?.id ?? null;

/**
 * Forms stay open below the screen that a link leads to. Only that of a new work order closes, unless its draft has an id
 * of its own: "+" offers it again, and from the new screen the person may begin another one, which would take its place.
 */
const staysOpenBelow = (screen: Screen) =>
  isForm(screen) &&
  (screen.name !== ("screens.workorder.create" satisfies ScreenName) || "formId" in screen.passProps);

const opensOverForm = (tabName: HomeTabId, screen: ComponentLayout | undefined): boolean =>
  !!screen && !!findStack(getTree(), tabName)?.screens.some(staysOpenBelow);

async function openOnTab({ tab: tabName, getScreen }: TabRoute, link: LinkRecord) {
  const toOrganizationId = toId(link.organizationId);
  if (toOrganizationId && toOrganizationId !== (await findOrganizationId())) {
    await switchOrganization({
      toOrganizationId,
      navigation: { tabName, getScreen: () => getScreen?.(link) },
    });
    return;
  }
  const screen = getScreen?.(link) ?? undefined;
  if (!opensOverForm(tabName, screen)) void navigation.popToRoot(tabName);
  setNavigationTab(tabName);
  if (screen) await navigation.push(tabName, screen);
}

const getFrontId = () => activeStack(getTree())?.screens.at(-1)?.id;

/** The latest link to a tab, and the screen that it has led to, once it has. */
let followed: { link: LinkRecord; locale: string; screenId?: string } | undefined;
/** A link that waits for the loader to build the tabs. */
let waiting: LinkRecord | undefined;

/**
 * Goes where the link leads, in the organization that it belongs to. Modals close, since they would hide the new
 * screen. With `keepsModals` they stay: the person hasn't asked to leave them.
 */
export function routeInApp(link: LinkRecord | null | undefined, { keepsModals = false } = {}): void {
  if (!isFirstRootChosen()) {
    const payload = link && describeLink(link);
    logger.error("Got to routeInApp before routing is init", { payload, from: "routeInApp" });
    return;
  }
  if (!link) return;

  const route = routes[link.type];
  if ("replaceRoot" in route) void followToRoot(route, link);
  else if (getCurrentRootHandlerName() === "LOADER") waiting = link;
  else if (getCurrentRootHandlerName() === "MAIN_TABS") {
    if (route.getScreen?.(link) === null) return;
    if (!keepsModals) void navigation.dismissAllModals();
    const current: typeof followed = { link, locale: getCurrentLocale() };
    followed = current;
    void openOnTab(route, link).then(() => (current.screenId = getFrontId()));
  }
}

/**
 * The person gives up a switch, and returns to this organization. A link that waited for the end of the switch is
 * dropped unless it names this organization: it was meant for the other one, and would begin the switch again.
 */
export function forgetLinksElsewhere(organizationId: number): void {
  if (toId(waiting?.organizationId) !== organizationId) waiting = undefined;
}

/**
 * The person's language may become known only after the link that started the app was followed. The tabs are then built
 * anew, and the link is followed again unless the person has gone elsewhere.
 */
function carryLinkToNewRoot(): void {
  const root = getCurrentRootHandlerName();
  if (root === "LOADER") {
    if (followed && followed.locale !== getCurrentLocale()) {
      const { link, screenId = getFrontId() } = followed;
      if (screenId === getFrontId()) waiting = link;
    }
    followed = undefined;
    return;
  }
  const link = waiting;
  waiting = undefined;
  // The new root stands only after its command has been announced.
  if (link && root === "MAIN_TABS") void Promise.resolve().then(() => routeInApp(link));
}

onNavigationEvent("command", ({ name }) => {
  if (name === "setRoot") carryLinkToNewRoot();
});

onNavigationEvent("buttonPressed", ({ buttonId }) => {
  if (buttonId === "DismissAllModals") void navigation.dismissAllModals();
});
