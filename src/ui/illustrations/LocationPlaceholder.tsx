import { LocationIcon } from "#/ui/icons/LocationIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const LocationPlaceholder = (props: IconProps) => <Placeholder icon={LocationIcon} {...props} />;
