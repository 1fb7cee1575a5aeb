import type { IconProps } from "#/theme/icons/Icon";
import { WorkOrderInboxIcon } from "#/ui/icons/WorkOrderInboxIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const WorkOrderPlaceholder = (props: IconProps) => (
  <Placeholder icon={WorkOrderInboxIcon} {...props} />
);
