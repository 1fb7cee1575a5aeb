import type { IWorkOrderPriority } from "#/data/schema.generated";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { Colors } from "#/theme/Colors";
import { LabelBadge } from "#/workorders/shared/rows/LabelBadge";
import { useIsPriorityShown } from "#/workorders/shared/rows/useIsPriorityShown";
import { priorityColors } from "#/workorders/shared/status/priorityColors";

interface Props {
  priority: IWorkOrderPriority;
  grayscale?: boolean;
  /** "High Priority" in place of "High". */
  displayLong?: boolean;
}

/** Nothing for work orders without a priority, and where the organization doesn't use this one. */
export function WorkOrderPriorityBadge({ priority, grayscale = false, displayLong = false }: Props) {
  const { labels } = useWorkOrderPriorityLabels();
  if (!useIsPriorityShown(priority)) return null;
  return (
    <LabelBadge
      label={displayLong ? labels.long[priority] : labels[priority]}
      color={grayscale ? Colors.mediumGray : priorityColors[priority]}
    />
  );
}
