import { MetersIcon } from "#/ui/icons/MetersIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const MeterPlaceholder = (props: IconProps) => <Placeholder icon={MetersIcon} {...props} />;
