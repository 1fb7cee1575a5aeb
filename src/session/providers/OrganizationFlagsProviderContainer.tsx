import type { PropsWithChildren } from "react";
import {
  DEFAULT_FLAGS_WITH_LOADING,
  OrganizationFlagsContext,
  useOrganizationFlagsProviderQuery,
} from "#/session/organizationFlags";
import { useContextCacheConnector } from "#/session/providers/useContextCacheConnector";
import { useRetryOnReconnect } from "#/session/providers/useRetryOnReconnect";

export function OrganizationFlagsProviderContainer({ children }: PropsWithChildren) {
  const { data, loading, error, refetch } = useOrganizationFlagsProviderQuery();
  useRetryOnReconnect(error, refetch);
  const organization = data?.me?.organization;
  const flags = useContextCacheConnector("flags", organization, organization?.flags);
  return (
    <OrganizationFlagsContext value={{ ...DEFAULT_FLAGS_WITH_LOADING, ...flags, loading }}>
      {children}
    </OrganizationFlagsContext>
  );
}
