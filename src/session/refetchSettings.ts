import { refetchShown } from "#/data/graphql/refetchShown";

/**
 * Asks again for what all screens share: the signed-in person, their rights, and the organization's modules and words. No
 * subscription tells of changes there, and a phone keeps the app for weeks. Never fails.
 */
export const refetchSettings = (): Promise<void> =>
  refetchShown(
    "AuthUserProviderQuery",
    "EntityLabelsProviderQuery",
    "OrganizationExperimentalsNativeQuery",
    "OrganizationFlagsProviderQuery",
    "OrganizationPermissionsProviderQuery",
    "WorkOrderPriorityLabelsProviderQuery",
  );
