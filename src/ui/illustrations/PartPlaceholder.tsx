import { PartsInventoryIcon } from "#/ui/icons/PartsInventoryIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const PartPlaceholder = (props: IconProps) => <Placeholder icon={PartsInventoryIcon} {...props} />;
