import { IWorkOrderPriority } from "#/data/schema.generated";
import { Colors } from "#/theme/Colors";

export const priorityColors: Partial<Record<IWorkOrderPriority, string>> = {
  [IWorkOrderPriority.Low]: Colors.success,
  [IWorkOrderPriority.Medium]: Colors.important,
  [IWorkOrderPriority.High]: Colors.danger,
};
