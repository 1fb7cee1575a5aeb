import { RequestIcon } from "#/ui/icons/RequestIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const RequestPlaceholder = (props: IconProps) => <Placeholder icon={RequestIcon} {...props} />;
