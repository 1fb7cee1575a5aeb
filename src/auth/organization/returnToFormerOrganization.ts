import { ensureOrganizationId } from "#/data/graphql/client";
import { getAuthUser } from "#/data/storage/sessionValues";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setTabsRoot } from "#/layouts/roots";
import { forgetLinksElsewhere } from "#/layouts/routing/routeInApp";
import { isMessagingDenied } from "#/session/AuthUser";

/** After a switch that was given up. The stored user still belongs to the organization before it. */
export async function returnToFormerOrganization(): Promise<void> {
  const authUser = await getAuthUser();
  if (!authUser?.organization) {
    await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
    return;
  }
  // Forced and waited for: the tabs must not ask in the organization of the switch that is still under way.
  await ensureOrganizationId(authUser.organization.id, { forceRedirect: true });
  forgetLinksElsewhere(authUser.organization.id);
  await setTabsRoot({
    authOrganization: authUser.organization,
    hideMessagingTab: isMessagingDenied(authUser.user),
  });
}
