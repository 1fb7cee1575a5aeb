import { use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { EntityLabelsProviderQueryDocument } from "#/i18n/organization/EntityLabelsProviderQuery.generated";
import { AuthUserRefetchContext } from "#/session/AuthUserContext";
import { useOrganizationExperimentalsQuery } from "#/session/organizationExperimentals";
import { useOrganizationFlagsProviderQuery } from "#/session/organizationFlags";
import { useOrganizationPermissionsProviderQuery } from "#/session/organizationPermissions";
import { useWorkOrderPriorityLabelsProviderQuery } from "#/session/workOrderPriorityLabels";

const skip = { skip: true };

/**
 * Gives the function that refetches what depends on the organization's settings: the signed-in user, the contexts of
 * all screens, and what the caller adds. It fails as soon as one of them does.
 */
export function useSettingsRefetch(...others: (() => Promise<unknown>)[]): () => Promise<void> {
  const refetchAuthUser = use(AuthUserRefetchContext);
  const permissions = useOrganizationPermissionsProviderQuery(skip);
  const experimentals = useOrganizationExperimentalsQuery(skip);
  const flags = useOrganizationFlagsProviderQuery(skip);
  const priorityLabels = useWorkOrderPriorityLabelsProviderQuery(skip);
  const entityLabels = useZLQuery(EntityLabelsProviderQueryDocument, skip);

  return async () => {
    const queries = [permissions, experimentals, flags, priorityLabels, entityLabels];
    await Promise.all([
      refetchAuthUser(),
      ...queries.map(({ refetch }) => refetch()),
      ...others.map((refetch) => refetch()),
    ]);
  };
}
