import { Fragment } from "react";
import { SubEntitiesSection } from "#/equipment/shared/details/SubEntitiesSection";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { getAssetDetails } from "#/layouts/assets";
import { getDetailsFileAttachmentList } from "#/layouts/details";
import { getLocationDetails } from "#/layouts/locations";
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
  PicturesAndDescription,
} from "#/ui/entities/detailsSections";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

interface Props {
  componentId: string;
  vendor: DetailedVendor;
  onOpen: (layout: ComponentLayout) => void;
}

export function VendorDetailsView({ componentId, vendor, onOpen }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { id, archivedAt } = vendor;
  const pictures = (vendor.attachments ?? []).flatMap((file) =>
    file?.__typename === "ImageAttachment" ? file : [],
  );
  const files = (vendor.attachments ?? []).flatMap((file) =>
    file?.__typename === "FileAttachment" ? file : [],
  );
  const links = [
    {
      type: "location",
      entities: vendor.locations?.data ?? [],
      count: vendor.locationsCount,
      getDetails: getLocationDetails,
      getAll: getVendorDetailsLocations,
    },
    {
      type: "asset",
      entities: vendor.assets?.data ?? [],
      count: vendor.assetsCount,
      getDetails: getAssetDetails,
      getAll: getVendorDetailsAssets,
    },
  ] as const;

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
      <PicturesAndDescription attachments={pictures} />
      {links.map(
        ({ type, entities, count, getDetails, getAll }) =>
          entities.length > 0 && (
            <Fragment key={type}>
              <Spacer.BackgroundShade />
              <SubEntitiesSection
                type={type}
                areChildren={false}
                entities={entities}
                entitiesCount={count ?? entities.length}
                onGoToDetails={(entityId) => onOpen(getDetails(entityId))}
                onSeeAll={() => onOpen(getAll(id))}
              />
            </Fragment>
          ),
      )}
      {!!vendor.parts?.data?.length && (
        <>
          <Spacer.BackgroundShade />
          <EntityPickSectionRow
            label={labels.parts}
            entities={vendor.parts.data.map(({ name }) => name)}
            entityCount={vendor.partsCount}
            onPress={() => onOpen(getVendorDetailsParts(id))}
          />
        </>
      )}
      {files.length > 0 && (
        <>
          <Spacer.BackgroundShade />
          <EntityPickSectionRow
            label={t("componentLabels.file", { count: ObjectCount.MULTIPLE })}
            entities={files.map(({ fileName }) => fileName)}
            onPress={() => onOpen(getDetailsFileAttachmentList({ attachments: files }))}
          />
        </>
      )}
      <CreatorAndLastUpdate kind="vendor" creator={vendor.creator} updatedAt={vendor.updatedAt} />
    </>
  );
}
