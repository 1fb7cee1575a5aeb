import { SubEntitiesSection } from "#/equipment/shared/sections/SubEntitiesSection";
import { useEntityLabels } from "#/i18n/entityLabels";
import { getVendorDetailsAssets, getVendorDetailsLocations, getVendorDetailsParts } from "#/layouts/vendors";
import { getContactPermissions } from "#/people/vendors/contacts/getContactPermissions";
import { VendorContactsList } from "#/people/vendors/contacts/VendorContactsList";
import type { DetailedVendor } from "#/people/vendors/details/useVendorDetailsQuery";
import type { ComponentLayout } from "#/platform/navigation/types";
import { Spacer } from "#/ui/containers/Spacer";
import {
  CreatorAndLastUpdate,
  CustomFieldRows,
  DeletedNotice,
  LinkedNamesRow,
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { FilesRow } from "#/ui/entities/FilesRow";

interface Props {
  componentId: string;
  vendor: DetailedVendor;
  onOpen: (layout: ComponentLayout) => void;
}

export function VendorDetailsView({ componentId, vendor, onOpen }: Props) {
  const labels = useEntityLabels();
  const { id, archivedAt } = vendor;
  const locations = vendor.locations?.data ?? [];
  const assets = vendor.assets?.data ?? [];

  return (
    <>
      <DeletedNotice kind="vendor" archivedAt={archivedAt} />
      <PicturesAndDescription description={vendor.description} />
      <CustomFieldRows values={vendor.customFieldValues} />
      <Spacer.BackgroundShade />
      <VendorContactsList
        componentId={componentId}
        contacts={vendor.vendorContacts?.data ?? []}
        vendorId={id}
        isVendorArchived={!!archivedAt}
        permissions={getContactPermissions(vendor)}
      />
      <PicturesAndDescription attachments={vendor.attachments} />
      {locations.length > 0 && (
        <SubEntitiesSection
          type="location"
          areChildren={false}
          entities={locations}
          entitiesCount={vendor.locationsCount}
          onOpen={onOpen}
          onSeeAll={() => onOpen(getVendorDetailsLocations(id))}
        />
      )}
      {assets.length > 0 && (
        <SubEntitiesSection
          type="asset"
          areChildren={false}
          entities={assets}
          entitiesCount={vendor.assetsCount}
          onOpen={onOpen}
          onSeeAll={() => onOpen(getVendorDetailsAssets(id))}
        />
      )}
      <LinkedNamesRow
        label={labels.parts}
        entities={vendor.parts?.data}
        count={vendor.partsCount}
        onPress={() => onOpen(getVendorDetailsParts(id))}
      />
      <FilesRow attachments={vendor.attachments} onOpen={onOpen} />
      <CreatorAndLastUpdate kind="vendor" creator={vendor.creator} updatedAt={vendor.updatedAt} />
    </>
  );
}
