import {
  Children,
  MetersPartsAndVendors,
  type Open,
  TeamsInCharge,
} from "#/equipment/details/equipmentSections";
import type { DetailedAsset } from "#/equipment/shared/details/useAssetDetailsQuery";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getAssetDetails } from "#/layouts/assets";
import { getTypesList } from "#/layouts/details";
import { getLocationDetails } from "#/layouts/locations";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Spacer } from "#/ui/containers/Spacer";
import {
  CreatorAndLastUpdate,
  CustomFieldRows,
  DeletedNotice,
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { FilesRow, getFiles } from "#/ui/entities/FilesRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  asset: DetailedAsset;
  onOpen: Open;
  onShowBarcode: (code: string) => void;
  onQuickCreateChild: () => void;
}

export function AssetDetailsView({ asset, onOpen, onShowBarcode, onQuickCreateChild }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const { location, parent } = asset;
  const section = { kind: "asset", entity: asset, onOpen } as const;
  const code = barcodeModuleEnabled ? asset.barcode?.barcode : undefined;
  const hasFiles = getFiles(asset.attachments).length > 0;
  const types = asset.types ?? [];
  const typesTitle = t("assets::details.assetTypes", labels);

  return (
    <>
      <DeletedNotice kind="asset" archivedAt={asset.archivedAt} />
      {location && (
        <SectionRow
          label={labels.location}
          content={location.name}
          contentAccent
          subText={location.parent ? t("parentEntity", { entityName: location.parent.name }) : undefined}
          onPress={() => onOpen(getLocationDetails(location.id))}
        />
      )}
      <PicturesAndDescription attachments={asset.attachments} description={asset.description} />
      <CustomFieldRows values={asset.customFieldValues} />
      <TeamsInCharge {...section} />
      <Children {...section} onQuickCreate={onQuickCreateChild} />
      <MetersPartsAndVendors {...section} />
      {(!!code || (!hasFiles && types.length > 0)) && <Spacer.BackgroundShade />}
      {!!code && (
        <SectionRow
          label={t("componentLabels.qrCode")}
          content={code}
          contentAccent
          onPress={() => onShowBarcode(code)}
        />
      )}
      <FilesRow attachments={asset.attachments} joinsRowAbove={!!code} onOpen={onOpen} />
      {types.length > 0 && (
        <EntityPickSectionRow
          label={typesTitle}
          entities={types.map(({ label }) => label)}
          showTopBorder={!!code || hasFiles}
          onPress={() => onOpen(getTypesList({ title: typesTitle, types }))}
        />
      )}
      {parent && (
        <>
          <Spacer.BackgroundShade />
          <SectionRow
            label={t("assets::details.parentAsset", labels)}
            content={parent.name}
            contentAccent
            onPress={() => onOpen(getAssetDetails(parent.id))}
          />
        </>
      )}
      <CreatorAndLastUpdate kind="asset" creator={asset.creator} updatedAt={asset.updatedAt} />
    </>
  );
}
