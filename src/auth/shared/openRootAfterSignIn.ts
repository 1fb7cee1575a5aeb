import { IEntityPermissionValue, IOnboardingStep } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { updateOnboardingState } from "#/data/store/onboarding";
import { store } from "#/data/store/store";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { getSwitchingOrganization } from "#/layouts/organization";
import { setOnboardingRoot, setRoleNeutralRoot, setTabsRoot } from "#/layouts/roots";
import { Analytics } from "#/outside/Analytics";

/** Where the answer's step leads: into the joined organization, an onboarding flow or the tabs. */
export async function openRootAfterSignIn(answer: AuthResponse): Promise<void> {
  const { step, organization, user, showSetupAnimation } = answer;

  if (step === IOnboardingStep.InvitedUserJoinOrganizationFlow && organization) {
    const toOrganizationId = organization.id;
    Analytics.trackEvent("organization.switch", { toOrganizationId });
    await setRoleNeutralRoot(getSwitchingOrganization({ toOrganizationId }), "AUTH");
    return;
  }
  if (step !== "AUTH") {
    store.dispatch(updateOnboardingState({ showSetupAnimation }));
    const root = getOnboardingRoot(step);
    if (root) {
      await setOnboardingRoot(root);
      return;
    }
  }
  if (organization) {
    const hideMessagingTab = user.permissions?.messaging === IEntityPermissionValue.Deny;
    await setTabsRoot({ authOrganization: organization, hideMessagingTab });
    return;
  }
  // Signed in, and nowhere to work yet.
  const root = getOnboardingRoot("CREATE_ORGANIZATION");
  if (root) await setOnboardingRoot(root);
}
