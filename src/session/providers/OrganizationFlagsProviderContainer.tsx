import type { PropsWithChildren } from "react";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import {
  DEFAULT_FLAGS_WITH_LOADING,
  OrganizationFlagsContext,
  useOrganizationFlagsProviderQuery,
} from "#/session/organizationFlags";
import { useContextCacheConnector } from "#/session/providers/useContextCacheConnector";

export function OrganizationFlagsProviderContainer({ children }: PropsWithChildren) {
  const { data, loading, error, refetch } = useOrganizationFlagsProviderQuery();
  // Nobody sees that a provider's query has failed, or could repeat it. If it fails again, `error` says so.
  useRetryOnReconnect(!!error, () => void refetch().catch(() => {}));
  const organization = data?.me?.organization;
  const flags = useContextCacheConnector("flags", organization, organization?.flags);
  return (
    <OrganizationFlagsContext value={{ ...DEFAULT_FLAGS_WITH_LOADING, ...flags, loading }}>
      {children}
    </OrganizationFlagsContext>
  );
}
