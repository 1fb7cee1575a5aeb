import { type ReactNode, useEffect, useState } from "react";
import { onceForEachUser } from "#/auth/session/onceForEachUser";
import { saveAuthUser } from "#/auth/shared/saveAuthUser";
import { ensureOrganizationId } from "#/data/graphql/client";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getAuthUser, peekAuthUser } from "#/data/storage/sessionValues";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setOnboardingRoot, getCurrentRootHandlerName } from "#/layouts/roots";
import { formatAuthUserFromGql } from "#/session/signedInUser";
import { AuthUserContext, AuthUserRefetchContext } from "#/session/AuthUserContext";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";

/** Somebody without an organization has to create or join one before anything else. */
const ensureOrganization = onceForEachUser((authUser) => {
  // Onboarding isn't interrupted: its next step may be the one that joins an organization.
  if (authUser.organization || getCurrentRootHandlerName() === "ONBOARDING") return;
  void setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
});

interface Props {
  children: (state: { loading: boolean }) => ReactNode;
}

/** Provides the signed-in user: the stored record at first, then the service's answer. `loading` until there is one. */
export function AuthUserProvider({ children }: Props) {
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

  const authUser = data?.me ? formatAuthUserFromGql(data.me) : stored;
  useEffect(() => {
    if (!authUser || loading) return;
    saveAuthUser(authUser);
    ensureOrganization(authUser);
    void ensureOrganizationId(authUser.organization?.id ?? null);
  }, [authUser, loading]);

  if (!authUser) return children({ loading: true });
  return (
    <AuthUserContext value={authUser}>
      <AuthUserRefetchContext value={refetch}>{children({ loading: false })}</AuthUserRefetchContext>
    </AuthUserContext>
  );
}
