import { IOrganizationFlagState } from "#/data/schema.generated";
import type { OrganizationFlags, OrganizationPermissions } from "#/data/store/contextCache";

interface Person {
  isRequester: boolean;
  flags: Partial<OrganizationFlags>;
  permissions: OrganizationPermissions;
}

const rules = {
  procedures: ({ flags }) => flags.formTemplates?.state !== IOrganizationFlagState.Hide,
  requests: ({ isRequester, permissions: { workRequests } }) =>
    !isRequester && (workRequests?.create || workRequests?.approve),
  partsInventory: ({ isRequester, flags }) => !isRequester && flags.partsInventoryModule?.enabled,
  meters: ({ isRequester, flags, permissions }) =>
    !isRequester && permissions.meters?.view && flags.meterModule?.enabled,
  vendors: ({ isRequester, flags }) => !isRequester && flags.vendorModuleEnabled,
  reporting: ({ flags }) => flags.reportingDashboard?.state === IOrganizationFlagState.Show,
  desktop: () => true,
} satisfies Record<string, (person: Person) => boolean | null | undefined>;

export type FeatureName = keyof typeof rules;

const order = [
  "procedures",
  "requests",
  "partsInventory",
  "meters",
  "vendors",
  "reporting",
  "desktop",
] as const;

/** The parts of the product that the More tab offers this person. */
export const getFeatureNames = (person: Person): FeatureName[] => order.filter((name) => rules[name](person));
