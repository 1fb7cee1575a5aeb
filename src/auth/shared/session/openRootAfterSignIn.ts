import { IEntityPermissionValue, IOnboardingStep } from "#/data/schema.generated";
import { getInviteLinkData } from "#/data/storage/appValues";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { updateOnboardingState } from "#/data/store/onboarding";
import { store } from "#/data/store/store";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { switchOrganization } from "#/layouts/organization";
import { setOnboardingRoot, setTabsRoot } from "#/layouts/roots";
import { openInvitation } from "#/layouts/routing/invitations";
import { Analytics } from "#/outside/Analytics";

/**
 * Asks about an invitation that was followed before. Without one, opens what the answer's step asks for: the organization
 * just joined, an onboarding flow or the tabs.
 */
export async function openRootAfterSignIn(answer: AuthResponse): Promise<void> {
  const { step, organization, user } = answer;
  const invitation = await getInviteLinkData();
  if (invitation) return openInvitation(invitation);

  if (step === IOnboardingStep.InvitedUserJoinOrganizationFlow && organization) {
    const toOrganizationId = organization.id;
    Analytics.trackEvent("organization.switch", { toOrganizationId });
    await switchOrganization({ toOrganizationId });
  } else if (step !== "AUTH" && (await openOnboarding(answer))) {
    return;
  } else if (organization?.role) {
    const hideMessagingTab = user.permissions?.messaging === IEntityPermissionValue.Deny;
    await setTabsRoot({ authOrganization: organization, hideMessagingTab });
  } else {
    await setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
  }
}

/** A new account always starts with onboarding, unless its invitation wasn't valid any more. */
export async function openRootAfterSignUp(answer: AuthResponse): Promise<void> {
  if (!answer.organization) return openRootAfterSignIn(answer);
  if (await openOnboarding(answer)) return;
  await setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
}

/** Resolves to false if the step has no onboarding flow. */
async function openOnboarding({ step, showSetupAnimation }: AuthResponse): Promise<boolean> {
  store.dispatch(updateOnboardingState({ showSetupAnimation }));
  const root = getOnboardingRoot(step);
  if (root) await setOnboardingRoot(root);
  return root !== null;
}
