import type { PropsWithChildren } from "react";
import { useContextCacheConnector } from "#/session/providers/useContextCacheConnector";
import {
  useWorkOrderPriorityLabelsProviderQuery,
  WorkOrderPriorityLabelsContext,
} from "#/session/workOrderPriorityLabels";

export function WorkOrderPriorityLabelsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useWorkOrderPriorityLabelsProviderQuery();
  const organization = data?.me?.organization;
  const labels = useContextCacheConnector(
    "priorityLabels",
    organization,
    organization?.workOrderPriorityLabels,
  );
  return <WorkOrderPriorityLabelsContext value={labels ?? null}>{children}</WorkOrderPriorityLabelsContext>;
}
