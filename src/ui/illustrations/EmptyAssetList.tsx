import { AssetIcon } from "#/ui/icons/AssetIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";
import type { IconProps } from "#/theme/icons/Icon";

export const EmptyAssetList = (props: IconProps) => <Placeholder icon={AssetIcon} size={120} {...props} />;
