import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getCreatePart, getPartListPicker } from "#/layouts/parts";
import { EditPartDocument } from "#/parts/form/EditPart.generated";
import { useListScan } from "#/parts/shared/codes/useListScan";

export function usePartScan(componentId: string) {
  const [editPart] = useZLMutation(EditPartDocument);
  return useListScan(componentId, {
    kind: "part",
    getCreateLayout: (barcode) => getCreatePart({ defaultData: { barcode } }),
    getPickerLayout: (onPick) =>
      getPartListPicker({ singleOnly: true, pickedValues: [], canScanBarcode: false, onPick }),
    attach: (partId, barcode) =>
      runSingleMutation(editPart({ variables: { input: { partId, part: { barcode } } } })),
  });
}
