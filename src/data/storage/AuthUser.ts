import type { IAuthUserProviderOrganizationFragment } from "#/data/fragments/AuthUserProviderOrganization.generated";
import type { IAuthUserProviderOrganizationsFragment } from "#/data/fragments/AuthUserProviderOrganizations.generated";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import type { IEntityPermissionValue } from "#/data/schema.generated";

/** Who is signed in, and where. */
export interface AuthUser {
  /** Null for a person without an organization, or without a role in it. */
  organization: IAuthUserProviderOrganizationFragment | null;
  /** Not known yet right after signing in. */
  organizations?: IAuthUserProviderOrganizationsFragment[] | null;
  user: Omit<IAuthUserProviderUserFragment, "organization" | "organizations">;
}

type SignedInUser = AuthUser["user"];

/** The service's answer to each way of signing in. */
export interface AuthResponse {
  /** "AUTH", "SIGNUP", or the onboarding step that comes next. */
  step: string;
  token: { key: string };
  user: Pick<SignedInUser, "id" | "firstName" | "lastName" | "email" | "phoneNumber" | "img" | "createdAt"> &
    Partial<Pick<SignedInUser, "role">> & {
      permissions?: {
        messaging?: IEntityPermissionValue | null;
        workOrderViewAll?: IEntityPermissionValue | null;
      } | null;
      properties?: SignedInUser["properties"];
    };
  organization?: AuthUser["organization"];
  organizations?: AuthUser["organizations"];
  showSetupAnimation?: { duration: number } | null;
  /** The three below come with a sign-in through the organization's identity provider. */
  authTokenUuid?: string | null;
  possibleOrganizations?: { id: number; name: string; img?: string | null }[] | null;
  /** Seconds without a touch after which a shared device signs the person out. */
  timeoutTime?: number | null;
}
