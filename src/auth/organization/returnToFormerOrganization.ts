import { ensureOrganizationId } from "#/data/graphql/client";
import { getAuthUser } from "#/data/storage/sessionValues";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setTabsRoot } from "#/layouts/roots";
import { forgetLinksElsewhere } from "#/layouts/routing/routeInApp";
import { isMessagingDenied } from "#/session/signedInUser";

/** Undoes a switch that the person has cancelled: the stored user still names the organization they came from. */
export async function returnToFormerOrganization(): Promise<void> {
  const authUser = await getAuthUser();
  if (!authUser?.organization) {
    await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
    return;
  }
  await ensureOrganizationId(authUser.organization.id);
  forgetLinksElsewhere(authUser.organization.id);
  await setTabsRoot({
    authOrganization: authUser.organization,
    hideMessagingTab: isMessagingDenied(authUser.user),
  });
}
