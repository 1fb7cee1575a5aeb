import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { getAssetListPicker, getCreateAssetWithBarcode } from "#/layouts/assets";
import { useListScan } from "#/parts/shared/codes/useListScan";

export function useScanFlow(componentId: string) {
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
