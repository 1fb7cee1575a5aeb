import {
  Children,
  firstRows,
  MetersPartsAndVendors,
  type Open,
  Parent,
  TeamsInCharge,
} from "#/equipment/shared/sections/equipmentSections";
import { LocationAddressRow } from "#/equipment/locations/details/LocationAddressRow";
import { SubEntitiesSection } from "#/equipment/shared/sections/SubEntitiesSection";
import type { DetailedLocation } from "#/equipment/shared/data/useLocationDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getLocationDetailsAssets } from "#/layouts/locations";
import {
  CreatorAndLastUpdate,
  CustomFieldRows,
  DeletedNotice,
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { FilesRow } from "#/ui/entities/FilesRow";

interface Props {
  location: DetailedLocation;
  onOpen: Open;
  onQuickCreateChild: () => void;
}

export function LocationDetailsView({ location, onOpen, onQuickCreateChild }: Props) {
  const { t, labels } = useTexts();
  const section = { kind: "location", entity: location, onOpen } as const;
  const assets = firstRows(location.assets);

  return (
    <>
      <DeletedNotice kind="location" archivedAt={location.archivedAt} />
      {!!location.address && <LocationAddressRow address={location.address} />}
      <PicturesAndDescription attachments={location.attachments} description={location.description} />
      <CustomFieldRows values={location.customFieldValues} />
      <TeamsInCharge {...section} />
      <Children {...section} onQuickCreate={onQuickCreateChild} />
      {(assets.length > 0 || !!location.assets?.hasMore) && (
        <SubEntitiesSection
          type="asset"
          areChildren={false}
          entities={assets}
          entitiesCount={location.assetsCount}
          onOpen={onOpen}
          onSeeAll={() => onOpen(getLocationDetailsAssets(location.id))}
        />
      )}
      <MetersPartsAndVendors {...section} />
      <FilesRow attachments={location.attachments} onOpen={onOpen} />
      <Parent {...section} label={t("componentLabels.parentEntity", { entity: labels.location })} />
      <CreatorAndLastUpdate kind="location" creator={location.creator} updatedAt={location.updatedAt} />
    </>
  );
}
