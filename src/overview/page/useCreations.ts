import { getCreateAsset } from "#/layouts/assets";
import { getCreateLocation } from "#/layouts/locations";
import { getCreatePart } from "#/layouts/parts";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { getCreateWorkRequest } from "#/layouts/workRequests";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import {
  AssetIcon,
  LocationIcon,
  PartsInventoryIcon,
  RequestIconV2,
  WorkOrderInboxIcon,
} from "#/ui/icons/entities";

const creations = [
  { label: "workOrder", permission: "workOrders", Icon: WorkOrderInboxIcon, getLayout: getCreateWorkOrder },
  { label: "request", permission: "workRequests", Icon: RequestIconV2, getLayout: getCreateWorkRequest },
  { label: "asset", permission: "assets", Icon: AssetIcon, getLayout: getCreateAsset },
  { label: "location", permission: "locations", Icon: LocationIcon, getLayout: getCreateLocation },
  { label: "part", permission: "parts", Icon: PartsInventoryIcon, getLayout: getCreatePart },
] as const;

/** What the person may create from the overview. */
export function useCreations() {
  const permissions = useOrganizationPermissions();
  return creations.filter(({ permission }) => permissions[permission]?.create);
}
