import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { apiFetch } from "#/data/rest/apiFetch";
import type { InviteLinkData } from "#/data/storage/appValues";

interface Names {
  orgName?: string;
  orgLogo?: string | null;
  creatorName?: string;
}

/**
 * The invitation with its names as the service knows them: a link may say anything. Fails where the invitation is no
 * longer valid.
 */
export async function validateInvitation<Invitation extends InviteLinkData>(
  invitation: Invitation,
): Promise<Invitation> {
  const data = { inviteLinkToken: invitation.token };
  const known = await apiFetch<Names | null>("/inviteLink/validate", { method: "POST", data });
  if (!known?.orgName) return invitation;
  const { orgName, orgLogo, creatorName = "" } = known;
  return { ...invitation, orgName, orgLogo: orgLogo || DEFAULT_ORG_LOGO, creatorName };
}
