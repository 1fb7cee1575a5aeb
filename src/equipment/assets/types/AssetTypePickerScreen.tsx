import { addToCachedLists } from "#/data/graphql/cachedLists";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetTypeListQueryDocument } from "#/equipment/assets/types/AssetTypeListQuery.generated";
import { CreateAssetTypeDocument } from "#/equipment/assets/types/CreateAssetType.generated";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { EmptyAssetList } from "#/ui/illustrations/placeholders";
import { TypePicker } from "#/ui/pickers/TypePicker";

type Props = PropsOf<"screens.asset.type.picker">;

export function AssetTypePickerScreen({ componentId, pickedValues, onPick }: Props) {
  const { t, labels } = useTexts();
  const { assetTypes } = useOrganizationPermissions();
  const { data, ...query } = useZLQuery(AssetTypeListQueryDocument);
  const organization = data?.me?.organization;
  const note = useSentNote();
  const [createAssetType] = useZLMutation(CreateAssetTypeDocument, {
    update(cache, answer) {
      const type = answer.data?.createAssetType?.type;
      if (type && organization) addToCachedLists(cache, type, { owner: organization, field: "assetTypes" });
    },
  });
  function create(label: string) {
    const input = { type: { label }, organizationId: organization?.id };
    const pending = createOnce(note, input, {
      async findAlike(_, errand) {
        const { me } = await errand.query(AssetTypeListQueryDocument, {});
        return (me?.organization?.assetTypes ?? []).filter(isNamed(label));
      },
      send: () => createAssetType({ variables: { input } }),
      toAnswer: (outcome, type) => ({ data: { createAssetType: { ...outcome, type } } }),
    });
    return runSingleMutation(pending);
  }

  return (
    <TypePicker
      componentId={componentId}
      submitButtonId="AssetTypePickerSubmit"
      types={organization?.assetTypes}
      request={query}
      texts={{
        noTypesYet: t("assets::assetTypePicker.noAssetTypesYet", labels),
        startAdding: t("assets::assetTypePicker.startAddingTypes", labels),
        askAdministrator: t("assets::assetTypePicker.emptyText", labels),
        create: t("assets::assetTypePicker.createType"),
        sheetTitle: t("assets::assetTypePicker.assetType", labels),
        placeholder: t("assets::assetTypePicker.placeholder", labels),
        getSearchTitle: (query) => t("assets::assetTypePicker.filteredSectionTitle", { query }),
      }}
      emptyIcon={EmptyAssetList}
      canCreate={!!assetTypes?.create}
      pickedValues={pickedValues}
      onPick={onPick}
      onCreate={create}
    />
  );
}
