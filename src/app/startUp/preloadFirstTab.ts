import { loadScreens } from "#/app/screens/registerScreens";
import { IOrganizationRole } from "#/data/schema.generated";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { loadCode } from "#/platform/runtime/loadCode";

/** The components of the tab that opens: its screen and its title. */
function getNames(role: IOrganizationRole, tabId: string | null) {
  if (tabId === HOME_TAB_ID.TAB_CONVERSATIONS) return ["screens.conversations"] as const;
  if (role === IOrganizationRole.Requester) return ["screens.workrequests"] as const;
  if (tabId === HOME_TAB_ID.TAB_WORK_ORDERS)
    return ["screens.workorders", "topbar.workorder.searchbar"] as const;
  return ["screens.overview", "topbar.settings"] as const;
}

/** With its code at hand the tab is drawn in one go, and asks the service in the same round as its providers. */
export async function preloadFirstTab(role: IOrganizationRole, tabId: string | null): Promise<void> {
  const names = getNames(role, tabId);
  // The table of screens would fetch it only once it has come itself.
  if (names[0] === "screens.overview") void loadCode(() => import("#/overview/OverviewContainer"));
  const screens = await loadScreens();
  await Promise.all(names.map((name) => screens[name].preload()));
}
