import { useState } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { AssetDetailsView } from "#/equipment/assets/details/AssetDetailsView";
import { ChildCreateSheetContainer } from "#/equipment/shared/changes/ChildCreateSheetContainer";
import { useArchiveAssetMutation } from "#/equipment/shared/changes/useArchiveAssetMutation";
import { EquipmentTabs } from "#/equipment/shared/sections/EquipmentTabs";
import { getAssetDetailsForm } from "#/equipment/form/getDetailsForm";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateAsset, getEditAsset } from "#/layouts/assets";
import { getCreateWorkOrderWithAsset } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useNewWorkOrderAction } from "#/ui/entities/useNewWorkOrderAction";

interface Props {
  componentId: string;
  asset: DetailedAsset;
  onRefetch: () => Promise<unknown>;
  onFetchMoreWorkOrders?: FetchMore;
}

export function AssetDetailsContainer({ asset, onRefetch, ...screen }: Props) {
  const { componentId } = screen;
  const { id } = asset;
  const { t, labels } = useTexts();
  const permissions = useOrganizationPermissions();
  const [showSubCreate, setShowSubCreate] = useState(false);
  const archiveAsset = useArchiveAssetMutation();
  const archiveAction = useArchiveAction(asset, (archive) =>
    runSingleMutation(archiveAsset({ variables: { assetId: id, archive, shouldFetchChildrenCount: false } })),
  );
  const workOrderAction = useNewWorkOrderAction(componentId, () =>
    getCreateWorkOrderWithAsset(asset, componentId),
  );
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  function copy() {
    const form = getAssetDetailsForm(asset);
    // A code belongs to one asset, so the copy gets a new one.
    open(
      getCreateAsset({
        defaultData: { asset: { ...form, barcode: "", generateNewBarcode: !!form.barcode || undefined } },
        formId: `copy-of-${id}`,
      }),
    );
  }

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToAssetEdit"
        canEdit={asset.canEdit}
        getEditLayout={() => getEditAsset(id)}
        options={[
          permissions.assets?.create && { text: t("assets::actions.copyToNewAsset", labels), onPress: copy },
          workOrderAction,
          asset.canArchive && archiveAction,
        ]}
      />
      <EquipmentTabs {...screen} entity={asset} tutorial="assetDetailsTutorial">
        <AssetDetailsView asset={asset} onOpen={open} onQuickCreateChild={() => setShowSubCreate(true)} />
      </EquipmentTabs>
      <ChildCreateSheetContainer
        kind="asset"
        show={showSubCreate}
        parentId={id}
        locationId={asset.location?.id}
        onClose={() => setShowSubCreate(false)}
        onRefetchParentQuery={onRefetch}
      />
    </>
  );
}
