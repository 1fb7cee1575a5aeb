/*
 * Answers from the cache and asks the server only for what is absent there.
 */
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderFormEntitiesQueryDocument } from "#/workorders/shared/form/WorkOrderFormEntitiesQuery.generated";

export const useOrganizationWorkOrderCustomFieldsQuery = () =>
  useZLQuery(WorkOrderFormEntitiesQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });
