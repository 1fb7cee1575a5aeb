import type { IconProps } from "#/theme/icons/Icon";
import { LocationIcon } from "#/ui/icons/LocationIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const LocationPlaceholder = (props: IconProps) => <Placeholder icon={LocationIcon} {...props} />;
