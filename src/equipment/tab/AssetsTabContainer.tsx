import { useEffect, useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { useCanCreate } from "#/equipment/shared/equipmentKinds";
import { AssetListContainer } from "#/equipment/tab/AssetListContainer";
import { LocationListContainer } from "#/equipment/tab/LocationListContainer";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetListPicker, getCreateAsset, getCreateAssetWithBarcode } from "#/layouts/assets";
import { makeScanButton, usesFloatingCreateButton } from "#/layouts/buttons";
import { getCreateLocation } from "#/layouts/locations";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { useListScan } from "#/parts/shared/codes/useListScan";
import { isIOS } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useActions } from "#/ui/sheets/useActions";

const ASSETS = 0;

export function AssetsTabContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const showActions = useActions();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const { scan, banner } = useScanFlow(componentId);
  const [currentTabIndex, setCurrentTabIndex] = useState(ASSETS);
  const showsAssets = currentTabIndex === ASSETS;

  const title = showsAssets ? labels.assets : labels.locations;
  useEffect(
    () => navigation.mergeOptions(componentId, { topBar: { title: { text: title } } }),
    [componentId, title],
  );

  const newAsset = useCanCreate("asset") && {
    text: t("assets::newAsset", labels),
    onPress: () => void navigation.push(componentId, getCreateAsset()),
  };
  const newLocation = useCanCreate("location") && {
    text: t("locations-form::newLocation", labels),
    onPress: () => void navigation.push(componentId, getCreateLocation()),
  };
  const newOfView = showsAssets ? newAsset : newLocation;
  const newOfEither = (newAsset || newLocation) && { onPress: () => showActions([newAsset, newLocation]) };
  const create = usesFloatingCreateButton ? newOfView : newOfEither;

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="ScanAssetBarcode"
      makeButton={makeScanButton}
      show={!!barcodeModuleEnabled}
      onPress={scan}
    >
      <ProvideCreateButton
        componentId={componentId}
        createButtonId="GoToCreateEntity"
        canCreate={!!create}
        onPress={create ? create.onPress : undefined}
      >
        <DynamicNavigationButtons componentId={componentId} />
        {isIOS && renderSearchBar()}
        <TabSwitcher
          tabs={[{ title: labels.assets }, { title: labels.locations }]}
          currentTabIndex={currentTabIndex}
          onTabChange={setCurrentTabIndex}
        />
        {!isIOS && renderSearchBar()}
        <BannerContainer banner={banner}>
          <DemoModeBannerContainer
            componentId={componentId}
            tutorial={showsAssets ? "assetTutorial" : "locationTutorial"}
          />
          {showsAssets ? (
            <AssetListContainer componentId={componentId} query={query} />
          ) : (
            <LocationListContainer componentId={componentId} query={query} />
          )}
        </BannerContainer>
      </ProvideCreateButton>
    </ProvideDynamicNavigationButton>
  );
}

function useScanFlow(componentId: string) {
  const editAsset = useEditAssetMutation();
  return useListScan(componentId, {
    kind: "asset",
    getCreateLayout: getCreateAssetWithBarcode,
    getPickerLayout: (onPick) =>
      getAssetListPicker({
        backToComponentId: componentId,
        singleOnly: true,
        pickedValues: [],
        disableScanBarcode: true,
        onPick,
      }),
    attach: (assetId, barcode) =>
      runSingleMutation(editAsset({ variables: { input: { assetId, asset: { barcode } } } })),
  });
}
