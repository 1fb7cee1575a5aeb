import type { PropsWithChildren } from "react";
import {
  DEFAULT_USER_PERMISSIONS,
  OrganizationPermissionsContext,
  useOrganizationPermissionsProviderQuery,
} from "#/session/organizationPermissions";
import { useContextCacheConnector } from "#/session/providers/useContextCacheConnector";
import { useRetryOnReconnect } from "#/session/providers/useRetryOnReconnect";

export function OrganizationPermissionsProviderContainer({ children }: PropsWithChildren) {
  const { data, error, refetch } = useOrganizationPermissionsProviderQuery();
  useRetryOnReconnect(error, refetch);
  const organization = data?.me?.organization;
  const permissions = useContextCacheConnector("permissions", organization, organization?.permissions);
  return (
    <OrganizationPermissionsContext value={{ permissions: permissions ?? DEFAULT_USER_PERMISSIONS }}>
      {children}
    </OrganizationPermissionsContext>
  );
}
