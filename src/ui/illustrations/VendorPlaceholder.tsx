import type { IconProps } from "#/theme/icons/Icon";
import { VendorsIcon } from "#/ui/icons/VendorsIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const VendorPlaceholder = (props: IconProps) => <Placeholder icon={VendorsIcon} {...props} />;
