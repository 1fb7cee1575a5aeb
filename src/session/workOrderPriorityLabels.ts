import { createContext } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PriorityLabels } from "#/data/store/contextCache";
import { WorkOrderPriorityLabelsProviderQueryDocument } from "#/session/providers/WorkOrderPriorityLabelsProviderQuery.generated";

/**
 * The organization's names for the priorities as the service sends them, null while unknown. Screens read them through
 * `useWorkOrderPriorityLabels`, which speaks their language.
 */
export const WorkOrderPriorityLabelsContext = createContext<PriorityLabels | null>(null);

export const useWorkOrderPriorityLabelsProviderQuery = () =>
  useZLQuery(WorkOrderPriorityLabelsProviderQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });
