import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getTypesList } from "#/layouts/details";
import { PartAssetsSection } from "#/parts/details/PartAssetsSection";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import { PartRelationRows } from "#/parts/details/PartRelationRows";
import { CodeRow } from "#/parts/shared/codes/CodeRow";
import { PartQuantityText } from "#/parts/shared/PartQuantityText";
import { highlightCriticalPart } from "#/parts/types/highlightCriticalPart";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Spacer } from "#/ui/containers/Spacer";
import {
  CreatorAndLastUpdate,
  CustomFieldRows,
  DeletedNotice,
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { FilesRow } from "#/ui/entities/FilesRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  part: IPartDetailsFragment;
  onOpen: (layout: ComponentLayout) => void;
}

export function PartDetailsView({ part, onOpen }: Props) {
  const { t, labels } = useTexts();
  const localization = useLocalizationInformation();
  const { barcodeModuleEnabled, partsRestockWithCost } = useOrganizationFlags();
  const { minimumQuantity, types } = part;
  const code = barcodeModuleEnabled && part.sku?.sku;

  const openTypes = () =>
    onOpen(
      getTypesList({
        title: t("parts::type", { ...labels, count: ObjectCount.MULTIPLE }),
        types,
        decorateItemText: highlightCriticalPart,
      }),
    );

  return (
    <>
      <DeletedNotice
        kind="part"
        archivedAt={part.archivedAt}
        title={t("parts-details::wasDeleted", labels)}
      />
      <Rows>
        <SectionRow
          label={t("parts::currentQuantity")}
          content={
            <PartQuantityText quantity={part.availableQuantity ?? 0} minimumQuantity={minimumQuantity} />
          }
          contentIsText
          contentAccent
        />
        {!!minimumQuantity && (
          <SectionRow
            label={t("parts::minimumQuantity")}
            content={<PartQuantityText quantity={minimumQuantity} />}
            contentIsText
            contentAccent
          />
        )}
        <SectionRow
          label={partsRestockWithCost ? t("parts::averageUnitCost") : t("parts::unitCost")}
          content={formatCentsCurrency(part.unitCost ?? 0, localization)}
          contentAccent
        />
        {types.length > 0 && (
          <EntityPickSectionRow
            label={t("parts::type", { ...labels, count: types.length })}
            entities={types.map(({ label }) => label)}
            decorateEntity={highlightCriticalPart}
            onPress={openTypes}
          />
        )}
      </Rows>
      <PicturesAndDescription attachments={part.attachments} description={part.description} />
      <CustomFieldRows values={part.customFieldValues} />
      {!!code && (
        <>
          <Spacer.BackgroundShade />
          <CodeRow entityName={part.name} code={code} />
        </>
      )}
      <PartAssetsSection assets={part.assets} onOpen={onOpen} />
      <PartRelationRows part={part} onOpen={onOpen} />
      <FilesRow attachments={part.attachments} onOpen={onOpen} />
      <CreatorAndLastUpdate
        kind="part"
        creator={part.creator}
        createdAt={part.createdAt}
        updatedAt={part.updatedAt}
      />
    </>
  );
}
