import { IOrganizationRole } from "#/data/schema.generated";
import { getAuthRoot } from "#/layouts/auth";
import type { StatusDocument } from "#/layouts/props/shell";
import { getMaintenanceRoot, getUnsupportedVersionRoot } from "#/layouts/shell";
import { getHome, getLoaderHome, getRequesterHome } from "#/layouts/tabs";
import { getWorkstationRoot } from "#/layouts/workstation";
import { getTree, navigation } from "#/platform/navigation/navigation";
import type { RootLayout } from "#/platform/navigation/types";

type RootHandlerName =
  | "INIT"
  | "MAIN_TABS"
  | "AUTH"
  | "ONBOARDING"
  | "LOADER"
  | "MAINTENANCE"
  | "UNSUPPORTED_VERSION";

/** What is on screen now: which kind of root, and whose tabs. */
let current: { handlerName: RootHandlerName; role: IOrganizationRole | null } = {
  handlerName: "INIT",
  role: null,
};

export const getCurrentRootHandlerName = (): RootHandlerName => current.handlerName;

/** Until then no link or notification can be followed. */
export const isFirstRootChosen = (): boolean => current.handlerName !== "INIT";

export const getCurrentRootRole = (): IOrganizationRole | null => current.role;

/** Whether the tabs on screen aren't those of this role: requesters have tabs of their own. */
export const needsNewRootHandler = (role: IOrganizationRole | null | undefined): boolean =>
  current.role !== null &&
  (current.role === IOrganizationRole.Requester) !== (role === IOrganizationRole.Requester);

/**
 * Does nothing once this version is locked out: a check or a sign-in that was still under way must not lead back in.
 * A new window is empty, though.
 */
async function setRoot(layout: RootLayout, next: typeof current): Promise<void> {
  if (current.handlerName === "UNSUPPORTED_VERSION" && getTree().root) return;
  current = next;
  await navigation.setRoot(layout);
}

export const setRoleNeutralRoot = (layout: RootLayout, handlerName: RootHandlerName): Promise<void> =>
  setRoot(layout, { handlerName, role: null });

export const setAuthRoot = (layout: RootLayout): Promise<void> => setRoleNeutralRoot(layout, "AUTH");

export const setOnboardingRoot = (layout: RootLayout): Promise<void> =>
  setRoleNeutralRoot(layout, "ONBOARDING");

export const setLoaderRoot = (): Promise<void> => setRoleNeutralRoot(getLoaderHome(), "LOADER");

export const setMaintenanceRoot = (status: StatusDocument): Promise<void> =>
  setRoleNeutralRoot(getMaintenanceRoot(status), "MAINTENANCE");

export const setDeactivatedRoot = (): Promise<void> =>
  setRoleNeutralRoot(getUnsupportedVersionRoot(), "UNSUPPORTED_VERSION");

export const setWorkstationModeRoot = (): Promise<void> => setRoleNeutralRoot(getWorkstationRoot(), "AUTH");

interface TabsRootOptions {
  authOrganization: { role?: IOrganizationRole | null };
  hideMessagingTab?: boolean;
  /** One of HOME_TAB_ID; the first tab where the person has no such tab. */
  currentTabId?: string | null;
}

/** An organization in which the person has no role can't be worked in: they have to sign in anew. */
export function setTabsRoot({ authOrganization: { role }, ...options }: TabsRootOptions): Promise<void> {
  if (!role) return setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
  const layout = role === IOrganizationRole.Requester ? getRequesterHome(options) : getHome(options);
  return setRoot(layout, { handlerName: "MAIN_TABS", role });
}
