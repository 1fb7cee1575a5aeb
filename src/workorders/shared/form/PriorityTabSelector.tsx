import type { IWorkOrderPriority } from "#/data/schema.generated";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { priorityColors } from "#/workorders/shared/status/priorityColors";

interface Props {
  priority: IWorkOrderPriority;
  onChange: (priority: IWorkOrderPriority) => void;
  theme?: "default" | "gray";
}

/** The priorities that the organization uses. */
export function PriorityTabSelector({ priority, onChange, theme }: Props) {
  const { options } = useWorkOrderPriorityLabels();
  const color = priorityColors[priority];
  return (
    <SegmentedControl
      theme={theme}
      values={options.map(({ label }) => label)}
      selectedIndex={options.findIndex(({ value }) => value === priority)}
      activeTabStyle={color ? { backgroundColor: color, borderColor: color } : undefined}
      onTabPress={(index) => onChange(options[index]?.value ?? priority)}
    />
  );
}
