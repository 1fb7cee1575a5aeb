import { IOrganizationFlagState } from "#/data/schema.generated";
import type { OrganizationFlags, OrganizationPermissions } from "#/data/store/contextCache";

interface Person {
  isRequester: boolean;
  flags: Partial<OrganizationFlags>;
  permissions: OrganizationPermissions;
}

type Rule = (person: Person) => boolean | null | undefined;

/** In the order in which they are shown, each with the rule for whom it is there. */
const features = [
  ["procedures", ({ flags }) => flags.formTemplates?.state !== IOrganizationFlagState.Hide],
  [
    "requests",
    ({ isRequester, permissions: { workRequests } }) =>
      !isRequester && (workRequests?.create || workRequests?.approve),
  ],
  ["partsInventory", ({ isRequester, flags }) => !isRequester && flags.partsInventoryModule?.enabled],
  [
    "meters",
    ({ isRequester, flags, permissions }) =>
      !isRequester && permissions.meters?.view && flags.meterModule?.enabled,
  ],
  ["vendors", ({ isRequester, flags }) => !isRequester && flags.vendorModuleEnabled],
  ["reporting", ({ flags }) => flags.reportingDashboard?.state === IOrganizationFlagState.Show],
  ["desktop", () => true],
] as const satisfies readonly (readonly [string, Rule])[];

export type FeatureName = (typeof features)[number][0];

/** The parts of the product that the More tab offers this person. */
export const getFeatureNames = (person: Person): FeatureName[] =>
  features.flatMap(([name, isOffered]) => (isOffered(person) ? name : []));
