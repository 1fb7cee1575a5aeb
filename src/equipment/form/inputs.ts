import type { IAssetInput, ILocationInput } from "#/data/schema.generated";
import type { AssetFormValues, EquipmentFormValues } from "#/data/store/assetForm";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";
import { getThumbnailAndAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { getAttachmentChanges } from "#/ui/attachments/getAttachmentChanges";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";

/* Makes the inputs of mutations from a draft. A field that wasn't touched is undefined, and so isn't sent. */

type Draft = Partial<EquipmentFormValues>;

const getIds = (entities?: readonly { id: number }[]) => entities?.map(({ id }) => id);

/** Null where the entity was removed, undefined where it wasn't touched. */
const getId = (entity?: { id: number } | null) => entity && entity.id;

const getFields = <Field>(values: Draft["customFieldValues"], make: (id: number, value: string) => Field) =>
  values && Object.entries(values).map(([id, value]) => make(Number(id), value));
const getAssetFields = (values: Draft["customFieldValues"]) =>
  getFields(values, (assetFieldId, value) => ({ assetFieldId, value }));
const getLocationFields = (values: Draft["customFieldValues"]) =>
  getFields(values, (locationFieldId, value) => ({ locationFieldId, value }));

const getNew = ({
  name = "",
  description,
  assignees,
  vendors,
  clientAttachments = [],
  thumbnailLocalId,
}: Draft) => ({
  ...getThumbnailAndAttachmentsForCreate({ clientAttachments, thumbnailLocalId }),
  name,
  description,
  teamIds: splitAssigneeIds(assignees).teamIds,
  vendorIds: getIds(vendors),
});

export const getNewAsset = (draft: Partial<AssetFormValues>): IAssetInput => ({
  ...getNew(draft),
  barcode: draft.generateNewBarcode ? undefined : draft.barcode,
  generateNewBarcode: draft.generateNewBarcode,
  locationId: draft.location?.id,
  parentId: draft.parentAsset?.id,
  typeIds: getIds(draft.types) ?? [],
  customFieldValues: getAssetFields(draft.customFieldValues)?.filter(({ value }) => value),
});

export const getNewLocation = (draft: Partial<LocationFormValues>): ILocationInput => ({
  ...getNew(draft),
  address: draft.address,
  parentId: draft.parent?.id,
  customFieldValues: getLocationFields(draft.customFieldValues)?.filter(({ value }) => value),
});

const getUpdate = ({ name, description, assignees, vendors, ...files }: Draft) => ({
  name,
  description,
  teamIds: assignees && splitAssigneeIds(assignees).teamIds,
  vendorIds: getIds(vendors),
  ...getAttachmentChanges(files),
});

export const getAssetUpdate = (draft: Partial<AssetFormValues>): IAssetInput => ({
  ...getUpdate(draft),
  barcode: draft.barcode && draft.generateNewBarcode ? undefined : draft.barcode,
  generateNewBarcode: draft.generateNewBarcode,
  locationId: getId(draft.location),
  parentId: getId(draft.parentAsset),
  typeIds: getIds(draft.types),
  customFieldValues: getAssetFields(draft.customFieldValues),
});

export const getLocationUpdate = (draft: Partial<LocationFormValues>): ILocationInput => ({
  ...getUpdate(draft),
  address: draft.address,
  parentId: getId(draft.parent),
  customFieldValues: getLocationFields(draft.customFieldValues),
});

/* What analytics is told of a new entity. */

const describeNew = (input: IAssetInput | ILocationInput) => ({
  hasParent: !!input.parentId,
  hasDescription: !!input.description,
  hasThumbnail: !!input.thumbnail,
  hasAttachments: !!input.attachments?.length,
  hasVendors: !!input.vendorIds?.length,
});

export const describeNewAsset = (asset: IAssetInput) => ({
  ...describeNew(asset),
  hasLocation: !!asset.locationId,
  hasType: !!asset.typeIds?.length,
  hasBarcode: !!(asset.barcode || asset.generateNewBarcode),
  customFieldValueCount: asset.customFieldValues?.length ?? 0,
});

export const describeNewLocation = (location: ILocationInput) => ({
  ...describeNew(location),
  hasAddress: !!location.address,
  hasCustomFieldValue: !!location.customFieldValues?.length,
});
