import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setLoaderRoot, setOnboardingRoot, setTabsRoot } from "#/layouts/roots";
import { formatAuthUserFromGql, isMessagingDenied } from "#/session/signedInUser";
import type { MaybeAuthUser } from "#/session/AuthUserContext";

type SignedIn = Pick<MaybeAuthUser, "organization" | "user">;

/** Opens the tabs after onboarding. If the organization isn't known, the loader finds out where the person belongs. */
export const openTabs = ({ organization, user }: SignedIn): Promise<void> =>
  organization?.role
    ? setTabsRoot({ authOrganization: organization, hideMessagingTab: isMessagingDenied(user) })
    : setLoaderRoot();

/** Opens the flow that the service names as the next step, or the tabs if there is none. */
export function openStep(step: string | null | undefined, signedIn: SignedIn): Promise<void> {
  const root = step ? getOnboardingRoot(step) : null;
  return root ? setOnboardingRoot(root) : openTabs(signedIn);
}

export const openOrganizationChoice = (): Promise<void> =>
  setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));

/** Opens the tabs if the person belongs to an organization by now, and otherwise does nothing. */
export function enterOrganization(me: IAuthUserProviderUserFragment | null | undefined): void {
  if (!me?.organization?.role) return;
  const authUser = formatAuthUserFromGql(me);
  saveAuthUser(authUser);
  void openTabs(authUser);
}
