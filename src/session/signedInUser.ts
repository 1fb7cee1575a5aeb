import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { AuthUser } from "#/data/storage/AuthUser";

type Organization = NonNullable<AuthUser["organization"]>;

/** The service may name an organization in which the person holds no role: it can't be worked in. */
const isAuthUserOrganization = (
  organization: Organization | null | undefined,
): organization is Organization => !!organization?.role;

export function formatAuthUserFromGql(me: IAuthUserProviderUserFragment): AuthUser {
  const { organization, organizations, ...user } = me;
  return { organization: isAuthUserOrganization(organization) ? organization : null, organizations, user };
}

type User = AuthUser["user"];

/** The Messages tab is left out for them. */
export const isMessagingDenied = (user: Pick<User, "permissions"> | null): boolean =>
  user?.permissions?.messaging?.value === IEntityPermissionValue.Deny;

export const getAuthUserDateLocale = (user: User | null): string | null | undefined =>
  user?.properties?.localizationInformation?.dateFormatLocale;
