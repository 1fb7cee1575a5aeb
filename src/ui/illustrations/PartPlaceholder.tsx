import type { IconProps } from "#/theme/icons/Icon";
import { PartsInventoryIcon } from "#/ui/icons/PartsInventoryIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const PartPlaceholder = (props: IconProps) => <Placeholder icon={PartsInventoryIcon} {...props} />;
