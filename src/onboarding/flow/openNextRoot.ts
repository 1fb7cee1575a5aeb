import { saveAuthUser } from "#/auth/shared/saveAuthUser";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setLoaderRoot, setOnboardingRoot, setTabsRoot } from "#/layouts/roots";
import { formatAuthUserFromGql, isMessagingDenied } from "#/session/AuthUser";
import type { MaybeAuthUser } from "#/session/AuthUserContext";

type SignedIn = Pick<MaybeAuthUser, "organization" | "user">;

/** Where onboarding ends. While the organization isn't known, the loader finds out where the person belongs. */
export const openTabs = ({ organization, user }: SignedIn): Promise<void> =>
  organization?.role
    ? setTabsRoot({ authOrganization: organization, hideMessagingTab: isMessagingDenied(user) })
    : setLoaderRoot();

/** The flow that the service names next; the tabs where it names none. */
export function openStep(step: string | null | undefined, signedIn: SignedIn): Promise<void> {
  const root = step ? getOnboardingRoot(step) : null;
  return root ? setOnboardingRoot(root) : openTabs(signedIn);
}

export const openOrganizationChoice = (): Promise<void> =>
  setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));

/** Takes somebody who has been given an organization into it; does nothing for others. */
export function enterOrganization(me: IAuthUserProviderUserFragment | null | undefined): void {
  if (!me?.organization?.role) return;
  const authUser = formatAuthUserFromGql(me);
  saveAuthUser(authUser);
  void openTabs(authUser);
}
