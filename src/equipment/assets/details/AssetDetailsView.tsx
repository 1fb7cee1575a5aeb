import {
  Children,
  MetersPartsAndVendors,
  type Open,
  Parent,
  TeamsInCharge,
} from "#/equipment/shared/sections/equipmentSections";
import { LocationRow } from "#/equipment/shared/sections/LocationRow";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getTypesList } from "#/layouts/details";
import { CodeRow } from "#/parts/shared/codes/CodeRow";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import {
  CreatorAndLastUpdate,
  CustomFieldRows,
  DeletedNotice,
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { FilesRow } from "#/ui/entities/FilesRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { RowGroup } from "#/ui/rows/Rows";

interface Props {
  asset: DetailedAsset;
  onOpen: Open;
  onQuickCreateChild: () => void;
}

export function AssetDetailsView({ asset, onOpen, onQuickCreateChild }: Props) {
  const { t, labels } = useTexts();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const { location, types } = asset;
  const section = { kind: "asset", entity: asset, onOpen } as const;
  const code = barcodeModuleEnabled ? asset.barcode?.barcode : undefined;
  const hasFiles = splitAttachments(asset.attachments).files.length > 0;
  const typesTitle = t("assets::details.assetTypes", labels);

  return (
    <>
      <DeletedNotice kind="asset" archivedAt={asset.archivedAt} />
      {location && <LocationRow location={location} onOpen={onOpen} />}
      <PicturesAndDescription attachments={asset.attachments} description={asset.description} />
      <CustomFieldRows values={asset.customFieldValues} />
      <TeamsInCharge {...section} />
      <Children {...section} onQuickCreate={onQuickCreateChild} />
      <MetersPartsAndVendors {...section} />
      <RowGroup>
        {!!code && <CodeRow entityName={asset.name} code={code} />}
        {hasFiles && <FilesRow attachments={asset.attachments} onOpen={onOpen} />}
        {types.length > 0 && (
          <EntityPickSectionRow
            label={typesTitle}
            entities={types.map(({ label }) => label)}
            onPress={() => onOpen(getTypesList({ title: typesTitle, types }))}
          />
        )}
      </RowGroup>
      <Parent {...section} label={t("assets::details.parentAsset", labels)} />
      <CreatorAndLastUpdate kind="asset" creator={asset.creator} updatedAt={asset.updatedAt} />
    </>
  );
}
