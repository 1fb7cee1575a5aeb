import { toPickedTeam } from "#/data/pickedEntities";
import type { AssetFormValues, EquipmentFormValues } from "#/data/store/assetForm";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import type { DetailedLocation } from "#/equipment/shared/data/useLocationDetailsQuery";
import type { PickedLocation } from "#/layouts/props/entities";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";

export interface LocationFormValues extends EquipmentFormValues {
  address: string;
  parent: PickedLocation | null;
}

const getEquipmentForm = (entity: DetailedAsset | DetailedLocation): EquipmentFormValues => ({
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(entity),
  name: entity.name,
  description: entity.description?.text ?? "",
  assignees: entity.teams.map(toPickedTeam),
  vendors: entity.vendors?.data,
  customFieldValues: Object.fromEntries(
    entity.customFieldValues.map((field) => [
      "assetFieldId" in field ? field.assetFieldId : field.locationFieldId,
      field.value ?? "",
    ]),
  ),
});

export const getAssetDetailsForm = (asset: DetailedAsset): AssetFormValues => ({
  ...getEquipmentForm(asset),
  location: asset.location ?? null,
  parentAsset: asset.parent ?? null,
  types: asset.types,
  barcode: asset.barcode?.barcode ?? "",
  generateNewBarcode: false,
});

export const getLocationDetailsForm = (location: DetailedLocation): LocationFormValues => ({
  ...getEquipmentForm(location),
  address: location.address ?? "",
  parent: location.parent ?? null,
});
