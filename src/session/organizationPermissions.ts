import { createContext, use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IEntityPermissionValue } from "#/data/schema.generated";
import type { OrganizationPermissions } from "#/data/store/contextCache";
import { OrganizationPermissionsProviderQueryDocument } from "#/session/providers/OrganizationPermissionsProviderQuery.generated";

/** `loading` as long as the service's answer isn't known. */
type Permissions = OrganizationPermissions & { loading?: boolean };

/** What everybody may do, until the service has said what this person may do. */
export const DEFAULT_USER_PERMISSIONS: Permissions = {
  assets: { create: false, edit: false, view: true },
  assetTypes: { create: false },
  inviteLinks: { create: false },
  locations: { create: false, view: true },
  messaging: { view: true, create: true },
  meters: { view: true, create: true, createReading: true, createTrigger: true },
  parts: { create: false, edit: false },
  partTypes: { create: false },
  procedureTemplates: { create: false },
  tags: { create: false },
  teams: { create: false, list: IEntityPermissionValue.Allow },
  users: { invite: false, list: IEntityPermissionValue.Allow },
  vendors: { create: false },
  workOrders: { create: true, selectRequester: false },
  workRequests: { create: false, approve: false, archive: false },
  workOrderTimes: {
    create: IEntityPermissionValue.AllowMe,
    viewCost: IEntityPermissionValue.Deny,
    editRate: IEntityPermissionValue.Deny,
  },
  workOrderExpenditures: { create: IEntityPermissionValue.Allow, viewCost: IEntityPermissionValue.Deny },
  workstationMode: { toggle: false, view: false },
  loading: true,
};

export const OrganizationPermissionsContext = createContext({ permissions: DEFAULT_USER_PERMISSIONS });

/** What the signed-in person may do in the organization. */
export const useOrganizationPermissions = () => use(OrganizationPermissionsContext).permissions;

export const useOrganizationPermissionsProviderQuery = () =>
  useZLQuery(OrganizationPermissionsProviderQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });

/** `me`: the thing in question is the person's own. */
export const isPermissionAllowed = (
  permission: boolean | IEntityPermissionValue | null | undefined,
  { me = false }: { me?: boolean } = {},
): boolean =>
  permission === true ||
  permission === IEntityPermissionValue.Allow ||
  (me && permission === IEntityPermissionValue.AllowMe);
