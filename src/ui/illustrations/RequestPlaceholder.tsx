import type { IconProps } from "#/theme/icons/Icon";
import { RequestIcon } from "#/ui/icons/RequestIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const RequestPlaceholder = (props: IconProps) => <Placeholder icon={RequestIcon} {...props} />;
