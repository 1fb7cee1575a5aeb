import { IWorkOrderPriority } from "#/data/schema.generated";
import { useWorkOrderPriorityLabels } from "#/i18n/workOrderPriorityLabels";
import { Colors } from "#/theme/Colors";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";

const colors: Partial<Record<IWorkOrderPriority, string>> = {
  [IWorkOrderPriority.Low]: Colors.success,
  [IWorkOrderPriority.Medium]: Colors.important,
  [IWorkOrderPriority.High]: Colors.danger,
};

interface Props {
  priority: IWorkOrderPriority;
  onChange: (priority: IWorkOrderPriority) => void;
  theme?: "default" | "gray";
}

/** The priorities that the organization uses. */
export function PriorityTabSelector({ priority, onChange, theme }: Props) {
  const { options } = useWorkOrderPriorityLabels();
  const color = colors[priority];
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
