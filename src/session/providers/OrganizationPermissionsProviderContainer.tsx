import type { PropsWithChildren } from "react";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import {
  DEFAULT_USER_PERMISSIONS,
  OrganizationPermissionsContext,
  useOrganizationPermissionsProviderQuery,
} from "#/session/organizationPermissions";
import { useContextCacheConnector } from "#/session/providers/useContextCacheConnector";

export function OrganizationPermissionsProviderContainer({ children }: PropsWithChildren) {
  const { data, error, refetch } = useOrganizationPermissionsProviderQuery();
  // Nobody sees that a provider's query has failed, or could repeat it. If it fails again, `error` says so.
  useRetryOnReconnect(!!error, () => void refetch().catch(() => {}));
  const organization = data?.me?.organization;
  const permissions = useContextCacheConnector("permissions", organization, organization?.permissions);
  return (
    <OrganizationPermissionsContext value={{ permissions: permissions ?? DEFAULT_USER_PERMISSIONS }}>
      {children}
    </OrganizationPermissionsContext>
  );
}
