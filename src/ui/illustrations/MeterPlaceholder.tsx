import type { IconProps } from "#/theme/icons/Icon";
import { MetersIcon } from "#/ui/icons/MetersIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const MeterPlaceholder = (props: IconProps) => <Placeholder icon={MetersIcon} {...props} />;
