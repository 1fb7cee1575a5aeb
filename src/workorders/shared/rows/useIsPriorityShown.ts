import { IWorkOrderPriority } from "#/data/schema.generated";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";

/** Organizations can hide the priorities that they don't use. */
export function useIsPriorityShown(priority: IWorkOrderPriority | null | undefined): boolean {
  const { options } = useWorkOrderPriorityLabels();
  return priority !== IWorkOrderPriority.None && options.some(({ value }) => value === priority);
}
