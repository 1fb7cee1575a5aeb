import { preloadFirstTab } from "#/app/startUp/preloadFirstTab";
import { appActions } from "#/data/appActions";
import { getInviteLinkData } from "#/data/storage/appValues";
import type { AuthUser } from "#/data/storage/AuthUser";
import { getPreviousTabId } from "#/data/storage/sessionValues";
import { getAuthRoot } from "#/layouts/auth";
import {
  setAuthRoot,
  setLoaderRoot,
  setOnboardingRoot,
  setTabsRoot,
  setWorkstationModeRoot,
} from "#/layouts/roots";
import { isMessagingDenied } from "#/session/signedInUser";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

/** Shows the first root that the stored session calls for. */
export async function handleInitialRoute(
  authToken: string | null,
  authUser: AuthUser | null,
  workstationToken: string | null,
): Promise<void> {
  if (workstationToken) {
    setWorkstationModeIsActive(true);
    // Signing the person out opens the workstation, whose token stays. A token without a user record, from a sign-in
    // that was cut short, goes too: the next person must not find it.
    if (authToken) await appActions.logout("initialRouteHandler", { isAutomatic: true });
    else await setWorkstationModeRoot();
    return;
  }
  if (!authToken) {
    await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
    return;
  }
  if (!authUser) {
    await setLoaderRoot();
    return;
  }
  const { organization, user } = authUser;
  if (!organization) {
    // The app has ended before the person has answered it. Members find their work instead: they may have no connection,
    // or come by a notification.
    const invitation = await getInviteLinkData();
    if (invitation) {
      const { openInvitation } = await import("#/layouts/routing/invitations");
      await openInvitation(invitation);
      return;
    }
    const { getOnboardingRoot } = await import("#/layouts/onboarding");
    await setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
    return;
  }
  if (!organization.role) {
    await setLoaderRoot();
    return;
  }
  const currentTabId = await getPreviousTabId();
  await preloadFirstTab(organization.role, currentTabId);
  await setTabsRoot({
    authOrganization: organization,
    hideMessagingTab: isMessagingDenied(user),
    currentTabId,
  });
  if (organization.role === "ADMIN") (await import("#/app/startUp/offerToReopenApp")).offerToReopenApp();
}
