import { createContext, use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IOrganizationFlagState } from "#/data/schema.generated";
import type { OrganizationFlags } from "#/data/store/contextCache";
import { OrganizationFlagsProviderQueryDocument } from "#/session/providers/OrganizationFlagsProviderQuery.generated";

/** What the organization has switched on. Null leaves the decision to the screen that reads the flag. */
export const DEFAULT_FLAGS: OrganizationFlags = {
  barcodeModuleEnabled: null,
  correctiveActionsModule: null,
  flagFailFilteringEnabled: null,
  formTemplates: null,
  meterModule: null,
  offlineMode: null,
  partsInventoryModule: null,
  partsRestockWithCost: null,
  reportingDashboard: null,
  subAssetLocation: null,
  vendorModuleEnabled: null,
  workOrderExpenditureModule: null,
  workOrderTimeModule: null,
  workstationModeModuleEnabled: null,
};

export const DEFAULT_FLAGS_WITH_LOADING = { ...DEFAULT_FLAGS, loading: false };

export const OrganizationFlagsContext = createContext(DEFAULT_FLAGS_WITH_LOADING);

export const useOrganizationFlags = () => use(OrganizationFlagsContext);

export const useOrganizationFlagsProviderQuery = () =>
  useZLQuery(OrganizationFlagsProviderQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });

/** A module that the organization has, has switched on and doesn't hide. */
export const isModuleAvailable = (
  flag: { enabled?: boolean | null; state?: IOrganizationFlagState | null } | null | undefined,
): boolean => !!flag?.enabled && flag.state !== IOrganizationFlagState.Hide;
