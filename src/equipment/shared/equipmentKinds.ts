import { IOrganizationFlagState } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import {
  getAssetDetails,
  getAssetDetailsChildren,
  getAssetDetailsMeters,
  getAssetDetailsParts,
} from "#/layouts/assets";
import {
  getLocationDetails,
  getLocationDetailsChildren,
  getLocationDetailsMeters,
  getLocationDetailsParts,
} from "#/layouts/locations";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { AssetPlaceholder, LocationPlaceholder } from "#/ui/illustrations/placeholders";

export type EquipmentKind = "asset" | "location";

export const placeholders = { asset: AssetPlaceholder, location: LocationPlaceholder };

export const equipmentLayouts = {
  asset: {
    details: getAssetDetails,
    children: getAssetDetailsChildren,
    meters: getAssetDetailsMeters,
    parts: getAssetDetailsParts,
  },
  location: {
    details: getLocationDetails,
    children: getLocationDetailsChildren,
    meters: getLocationDetailsMeters,
    parts: getLocationDetailsParts,
  },
};

/** The variables of the texts about sub-entities. */
export function useKindLabels(kind: EquipmentKind) {
  const labels = useEntityLabels();
  return { entity: labels[kind], entities: labels.plural[kind] };
}

export const useCanCreate = (kind: EquipmentKind): boolean =>
  !!useOrganizationPermissions()[`${kind}s`]?.create;

export const useHasSubEntities = (): boolean =>
  useOrganizationFlags().subAssetLocation?.state !== IOrganizationFlagState.Hide;

export function useCanCreateChild(kind: EquipmentKind): boolean {
  const canCreate = useCanCreate(kind);
  return useHasSubEntities() && canCreate;
}
