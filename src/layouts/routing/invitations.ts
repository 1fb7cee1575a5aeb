import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { IInviteLinkType } from "#/data/schema.generated";
import { type InviteLinkData, setInviteLinkData } from "#/data/storage/appValues";
import { getAuthToken } from "#/data/storage/sessionValues";
import { getAuthRoot, type AuthRootName } from "#/layouts/auth";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setAuthRoot, setOnboardingRoot } from "#/layouts/roots";
import type { LinkRecord } from "#/layouts/routing/LinkRecord";

const text = (value: string | number | null | undefined) => String(value ?? "");

const steps = {
  [IInviteLinkType.OrganizationInviteLink]: "INVITED_USER_JOIN_ORGANIZATION_FLOW",
  [IInviteLinkType.WorkOrderInviteLink]: "INVITED_USER_ASSIGN_WORK_ORDER_FLOW",
} as const;

/** Asks the signed-in person about the invitation. Nobody becomes a member of an organization before. */
export const openInvitation = (inviteLinkData: InviteLinkData): Promise<void> =>
  setOnboardingRoot(getOnboardingRoot(steps[inviteLinkData.type], { inviteLinkData }));

/** The invitation is kept, so that it survives signing in or up and the steps after it. */
async function routeInvitation(inviteLinkData: InviteLinkData, authRoot: AuthRootName) {
  const [authToken] = await Promise.all([getAuthToken(), setInviteLinkData(inviteLinkData)]);
  if (authToken) await openInvitation(inviteLinkData);
  else await setAuthRoot(getAuthRoot(authRoot, { inviteLinkData }));
}

export const routeOrganizationInviteLink = (link: LinkRecord): Promise<void> =>
  routeInvitation(
    {
      type: IInviteLinkType.OrganizationInviteLink,
      token: text(link.token),
      creatorName: text(link.creator_name),
      orgName: text(link.organization_name),
      orgLogo: text(link.organization_logo) || DEFAULT_ORG_LOGO,
    },
    "AUTH_CAROUSEL",
  );

export const routeWorkOrderInviteLink = (link: LinkRecord): Promise<void> =>
  routeInvitation(
    {
      type: IInviteLinkType.WorkOrderInviteLink,
      token: text(link.token),
      orgId: text(link.organization_id),
      orgName: text(link.organization_name),
      workOrderSnapshotUuid: text(link.work_order_snapshot_uuid),
    },
    "AUTH_WORK_ORDER_INVITE",
  );
