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
  // Nobody sees that a provider's query has failed, nor can repeat it. A further failure stands in its result.
  useRetryOnReconnect(!!error, () => void refetch().catch(() => {}));
  const organization = data?.me?.organization;
  const flags = useContextCacheConnector("flags", organization, organization?.flags);
  return (
    <OrganizationFlagsContext value={{ ...DEFAULT_FLAGS_WITH_LOADING, ...flags, loading }}>
      {children}
    </OrganizationFlagsContext>
  );
}
