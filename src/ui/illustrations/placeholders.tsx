import type { IconProps } from "#/theme/icons/Icon";
import {
  AssetIcon,
  LocationIcon,
  MetersIcon,
  PartsInventoryIcon,
  ProcedureLibraryIcon,
  RequestIcon,
  TeamsIcon,
  VendorsIcon,
  WorkOrderInboxIcon,
} from "#/ui/icons/entities";
import { Placeholder } from "#/ui/illustrations/Placeholder";

export const AssetPlaceholder = (props: IconProps) => <Placeholder icon={AssetIcon} {...props} />;

export const LocationPlaceholder = (props: IconProps) => <Placeholder icon={LocationIcon} {...props} />;

export const MeterPlaceholder = (props: IconProps) => <Placeholder icon={MetersIcon} {...props} />;

export const PartPlaceholder = (props: IconProps) => <Placeholder icon={PartsInventoryIcon} {...props} />;

export const ProcedurePlaceholder = (props: IconProps) => (
  <Placeholder icon={ProcedureLibraryIcon} {...props} />
);

export const RequestPlaceholder = (props: IconProps) => <Placeholder icon={RequestIcon} {...props} />;

export const VendorPlaceholder = (props: IconProps) => <Placeholder icon={VendorsIcon} {...props} />;

export const WorkOrderPlaceholder = (props: IconProps) => (
  <Placeholder icon={WorkOrderInboxIcon} {...props} />
);

export const EmptyAssetList = (props: IconProps) => <Placeholder icon={AssetIcon} size={120} {...props} />;

export const EmptyUsersOnboarding = (props: IconProps) => (
  <Placeholder icon={TeamsIcon} size={120} {...props} />
);
