import { useEffect } from "react";
import { useTreePicks } from "#/equipment/shared/pickers/useTreePicks";
import { useCanCreate } from "#/equipment/shared/equipmentKinds";
import { AssetPickerList, type AssetPickerRow } from "#/equipment/shared/pickers/AssetPickerList";
import { getPickerVariables } from "#/equipment/shared/pickers/getPickerVariables";
import { useAssetListQuery } from "#/equipment/shared/lists/useAssetListQuery";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { getAssetListPicker, getCreateAsset } from "#/layouts/assets";
import { makeDoneButton, makeScanButton } from "#/layouts/buttons";
import type { NewAssetDefaults } from "#/layouts/props/equipment";
import type { PropsOf } from "#/layouts/screens";
import { getBarcodeSearch } from "#/layouts/viewers";
import { AssetFromListPicker } from "#/parts/shared/codes/AssetFromListPicker";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export function AssetPickerScreen({ componentId, ...props }: PropsOf<"screens.asset.picker">) {
  const { parentAssetId, omitCurrentAssetId, prioritizeLocation, singleOnly } = props;
  const { t, i18n } = useTranslation();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const canCreate = useCanCreate("asset");
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId, autoFocus: true });
  const { assets, onFetchMore, ...request } = useAssetListQuery(
    getPickerVariables({
      ...props,
      query: debouncedQuery,
      parentId: parentAssetId,
      prioritizeLocationId: prioritizeLocation?.id,
    }),
  );
  const { pickOne, ...picks } = useTreePicks<AssetPickerRow>(
    { ...props, componentId },
    {
      loaded: assets,
      submitButtonId: "SubmitAssetPick",
      makeRow: (id, name) => ({ __typename: "Asset", id, name }),
      names: { all: t("assets::assetPicker.all"), none: t("assets::assetPicker.none") },
    },
  );

  function pickAsset(asset: AssetPickerRow) {
    const words = { assetName: quoteString2(i18n, asset.name) };
    if (asset.id === omitCurrentAssetId) showAlert(t("assets::picker.parentError", words));
    // Nothing lists what lies below a sub-asset.
    else if (props.noChildren && asset.parent) showAlert(t("assets::picker.subAssetError", words));
    else pickOne(asset);
  }
  // A new asset starts at the form's location: the form takes over the location of whatever asset is picked.
  const asset = prioritizeLocation ? { location: prioritizeLocation } : undefined;
  const create = (defaultData: NewAssetDefaults) =>
    void navigation.push(
      componentId,
      getCreateAsset({ defaultData: { ...defaultData, asset }, onDone: pickAsset }),
    );
  const openChildren = ({ id, name }: AssetPickerRow) =>
    void navigation.push(
      componentId,
      getAssetListPicker({
        ...props,
        parentAssetId: id,
        title: name,
        pickedValues: picks.pickedValues,
        onUpdateParentState: picks.onPick,
      }),
    );
  const scan = () =>
    void navigation.showModal(
      getBarcodeSearch({
        renderSheet: (sheet) => (
          <AssetFromListPicker
            {...sheet}
            onConfirmAsset={(asset) => void sheet.dismissScanner().then(() => pickAsset(asset))}
            onCreateAsset={
              canCreate
                ? () => void sheet.dismissScanner().then(() => create({ barcode: sheet.codeData }))
                : undefined
            }
            onDismiss={() => void sheet.dismissScanner()}
          />
        ),
      }),
    );
  const canScan = !!barcodeModuleEnabled && !props.disableScanBarcode;
  useNavigationButtonPress(scan, componentId, "ScanAssetBarcode");
  useEffect(() => {
    const rightButtons = [
      ...(singleOnly ? [] : [makeDoneButton("SubmitAssetPick")]),
      ...(canScan ? [makeScanButton("ScanAssetBarcode")] : []),
    ];
    navigation.mergeOptions(componentId, { topBar: { rightButtons } });
  }, [componentId, singleOnly, canScan]);

  const listed = assets?.filter(({ id }) => id !== omitCurrentAssetId);

  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          listed && (
            <AssetPickerList
              {...picks}
              assets={listed}
              query={query}
              singleOnly={singleOnly}
              prioritizeLocation={prioritizeLocation}
              isChildrenOnlyList={!!parentAssetId}
              onNavigateToChildrenList={openChildren}
              onCreate={
                canCreate && !props.hideCreateButton && !parentAssetId
                  ? () => create({ name: query })
                  : undefined
              }
              onFetchMore={onFetchMore}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
