import { VendorsIcon } from "#/ui/icons/VendorsIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const VendorPlaceholder = (props: IconProps) => <Placeholder icon={VendorsIcon} {...props} />;
