import { WorkOrderInboxIcon } from "#/ui/icons/WorkOrderInboxIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const WorkOrderPlaceholder = (props: IconProps) => (
  <Placeholder icon={WorkOrderInboxIcon} {...props} />
);
