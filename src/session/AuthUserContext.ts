import { createContext, use } from "react";
import { IOrganizationRole } from "#/data/schema.generated";
import type { AuthUser } from "#/data/storage/AuthUser";

/** All fields are null while nobody is known to be signed in. */
export type MaybeAuthUser = Omit<AuthUser, "user"> & { user: AuthUser["user"] | null };

const DEFAULT_AUTH_USER: MaybeAuthUser = { organization: null, organizations: null, user: null };

/** Who is signed in, and where. */
export const AuthUserContext = createContext<MaybeAuthUser>(DEFAULT_AUTH_USER);

/** Loads the signed-in user anew. */
export const AuthUserRefetchContext = createContext<() => Promise<unknown>>(() => Promise.resolve());

export function useAuthUserRole() {
  const authUser = use(AuthUserContext);
  const role = authUser.organization?.role ?? null;
  const isAdmin = role === IOrganizationRole.Admin;
  const isMember = role === IOrganizationRole.Member;
  return {
    ...authUser,
    role,
    isAdmin,
    isMember,
    isRequester: role === IOrganizationRole.Requester,
  };
}
