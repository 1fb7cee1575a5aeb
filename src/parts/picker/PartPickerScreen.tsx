import { useState } from "react";
import { useShownData } from "#/data/graphql/late/useShownData";
import type { PickedPart } from "#/data/pickedEntities";
import type { PartFormValues } from "#/data/store/partForm";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getCreatePart } from "#/layouts/parts";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PropsOf } from "#/layouts/screens";
import { getBarcodeSearch } from "#/layouts/viewers";
import { PartFromListPicker } from "#/parts/picker/PartFromListPicker";
import { PartPickerView } from "#/parts/picker/PartPickerView";
import { usePartPickerQuery } from "#/parts/picker/usePartPickerQuery";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { MultiListPickerStandardOptions, resolvePickedValues } from "#/ui/pickers/pickedValues";
import { useListedPicks } from "#/ui/pickers/useListedPicks";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const makePart = (id: number, name: string): PickedPart => ({ __typename: "Part", id, name });

export function PartPickerScreen({
  componentId,
  singleOnly = false,
  selectedAssetId,
  onPick,
  ...props
}: PropsOf<"screens.part.picker">) {
  const { t, i18n } = useTranslation();
  const canCreate = useOrganizationPermissions().parts?.create && !props.hideCreateButton;
  const search = useSearchBarProvider({ componentId });
  const { onFetchMore, ...query } = usePartPickerQuery(search.debouncedQuery, selectedAssetId);
  const [changed, setChanged] = useState<PickedPart[]>();

  const { ALL, NONE } = MultiListPickerStandardOptions;
  const context = getGenderContextForEntityLabel(i18n, "part");
  const options = [
    ...(props.hasAllOption ? [makePart(ALL, t("common::filters.all"))] : []),
    ...(props.hasNoneOption ? [makePart(NONE, t("common::none", { context }))] : []),
  ];
  const parts = useShownData(query)?.me?.organization?.parts?.data;
  // A part that was never listed is shown by its number.
  const picked = useListedPicks(
    changed ?? props.pickedValues ?? props.pickedIds?.map((id) => makePart(id, `#${id}`)) ?? [],
    [...options, ...(parts ?? [])],
    props.pickedIds,
  );

  const submit = (values: PickedPart[]) => onPick(values, navigation.pop(componentId));

  function change(values: PickedPart[]) {
    if (singleOnly && values.length > 0) return submit(values);
    search.clearQuery();
    setChanged(values);
  }

  const toggle = (part: PickedPart) => change(resolvePickedValues(picked, part, singleOnly));
  const create = (defaultData: Partial<PartFormValues>) =>
    void navigation.push(componentId, getCreatePart({ defaultData, onDone: toggle }));

  const renderSheet = (sheet: BarcodeSheetArguments) => (
    <PartFromListPicker
      {...sheet}
      selectedParts={picked}
      onConfirmPart={(part) => void sheet.dismissScanner().then(() => toggle(part))}
      onCreatePart={
        canCreate
          ? () =>
              void sheet
                .dismissScanner()
                .then(() => create({ barcode: sheet.codeData, generateNewBarcode: false }))
          : undefined
      }
      onDismiss={() => void sheet.dismissScanner()}
    />
  );

  useNavigationButtonPress(() => submit(picked), componentId, "PartPickSubmit");
  useNavigationButtonPress(
    () => void navigation.showModal(getBarcodeSearch({ renderSheet })),
    componentId,
    "ScanPartBarcode",
  );

  return (
    <>
      {search.renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          parts && (
            <PartPickerView
              relevantParts={selectedAssetId ? parts.filter((part) => part.isRelevantToSortableColumn) : []}
              otherParts={[
                ...options,
                ...parts.filter((part) => !selectedAssetId || !part.isRelevantToSortableColumn),
              ]}
              searchQuery={search.query}
              picked={picked}
              singleOnly={singleOnly}
              onPick={change}
              onCreate={canCreate ? () => create({ name: search.query }) : undefined}
              onFetchMore={onFetchMore}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
