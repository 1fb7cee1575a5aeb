import { type ReactNode, useEffect, useState } from "react";
import { onceForEachUser } from "#/auth/shared/session/onceForEachUser";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import { ensureOrganizationId } from "#/data/graphql/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { AuthUser } from "#/data/storage/AuthUser";
import { getAuthUser, peekAuthUser } from "#/data/storage/sessionValues";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { switchOrganization } from "#/layouts/organization";
import { setOnboardingRoot, getCurrentRootHandlerName } from "#/layouts/roots";
import { formatAuthUserFromGql } from "#/session/signedInUser";
import { AuthUserContext, AuthUserRefetchContext } from "#/session/AuthUserContext";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";

/** Somebody without an organization has to create or join one before anything else. */
const offerOrganization = onceForEachUser(async () => {
  await ensureOrganizationId(null);
  await setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
});

/** Goes where the service says that the person works: a colleague may have removed them from the organization. */
function follow(authUser: AuthUser): void {
  const root = getCurrentRootHandlerName();
  const currentId = getCurrentOrganizationId();
  const id = authUser.organization?.id;
  if (id && currentId === null) void ensureOrganizationId(id);
  else if (id && id !== currentId && root === "MAIN_TABS") void switchOrganization({ toOrganizationId: id });
  // Onboarding isn't interrupted: its next step may be the one that joins an organization.
  else if (!id && root !== "ONBOARDING") offerOrganization(authUser);
}

/** Provides the signed-in user: the stored record at first, then the service's answer. `loading` until there is one. */
export function AuthUserProvider({ children }: { children: (state: { loading: boolean }) => ReactNode }) {
  const { data, loading, refetch } = useZLQuery(
    AuthUserProviderQueryDocument,
    { fetchPolicy: "cache-first" },
    { supportsOffline: true, canWait: true },
  );
  // Read without waiting, so that the screen's own queries go out in the same request as this one.
  const [stored, setStored] = useState(peekAuthUser);
  useEffect(() => {
    if (!stored) void getAuthUser().then(setStored);
  }, [stored]);

  const hasAnswer = !!data?.me;
  const authUser = data?.me ? formatAuthUserFromGql(data.me) : stored;
  useEffect(() => {
    if (!authUser || loading) return;
    // Just after a switch, the stored record still names the last organization.
    if (hasAnswer || getCurrentOrganizationId() === null) follow(authUser);
    saveAuthUser(authUser);
  }, [authUser, hasAnswer, loading]);

  if (!authUser) return children({ loading: true });
  return (
    <AuthUserContext value={authUser}>
      <AuthUserRefetchContext value={refetch}>{children({ loading: false })}</AuthUserRefetchContext>
    </AuthUserContext>
  );
}
