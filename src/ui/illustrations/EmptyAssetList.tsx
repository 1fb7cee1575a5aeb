import type { IconProps } from "#/theme/icons/Icon";
import { AssetIcon } from "#/ui/icons/AssetIcon";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const EmptyAssetList = (props: IconProps) => <Placeholder icon={AssetIcon} size={120} {...props} />;
