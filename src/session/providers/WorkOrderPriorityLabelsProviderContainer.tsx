import type { PropsWithChildren } from "react";
import {
  useWorkOrderPriorityLabelsProviderQuery,
  WorkOrderPriorityLabelsContext,
} from "#/session/workOrderPriorityLabels";

export function WorkOrderPriorityLabelsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useWorkOrderPriorityLabelsProviderQuery();
  return (
    <WorkOrderPriorityLabelsContext value={data?.me?.organization?.workOrderPriorityLabels ?? null}>
      {children}
    </WorkOrderPriorityLabelsContext>
  );
}
