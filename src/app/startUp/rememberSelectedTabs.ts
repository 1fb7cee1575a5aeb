import { IOrganizationRole } from "#/data/schema.generated";
import type { AuthUser } from "#/data/storage/AuthUser";
import { getAuthUser, setPreviousTabId } from "#/data/storage/sessionValues";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { onNavigationEvent } from "#/platform/navigation/events";
import { isMessagingDenied } from "#/session/signedInUser";

const { TAB_OVERVIEW, TAB_WORK_ORDERS, TAB_CONVERSATIONS } = HOME_TAB_ID;

/** The tab to open at the next start; none for Assets and More, which are never remembered. */
function getTabToRemember({ user }: AuthUser, index: number): string | undefined {
  const conversations = isMessagingDenied(user) ? undefined : TAB_CONVERSATIONS;
  const tabs =
    user.role === IOrganizationRole.Requester
      ? [TAB_WORK_ORDERS, conversations]
      : [TAB_OVERVIEW, TAB_WORK_ORDERS, undefined, conversations];
  return tabs[index];
}

export function rememberSelectedTabs(): void {
  onNavigationEvent("bottomTabSelected", async ({ selectedTabIndex }) => {
    const authUser = await getAuthUser();
    const tab = authUser && getTabToRemember(authUser, selectedTabIndex);
    if (tab) await setPreviousTabId(tab);
  });
}
