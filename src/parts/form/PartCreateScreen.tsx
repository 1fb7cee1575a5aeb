import { getOrganizationLists, updateCachedLists } from "#/data/graphql/cachedLists";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IPartSortableColumn, ISortDirection } from "#/data/schema.generated";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { partForm } from "#/data/store/partForm";
import { getPartDetails } from "#/layouts/parts";
import type { PropsOf } from "#/layouts/screens";
import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { PartDetailsQueryDocument } from "#/parts/details/PartDetailsQuery.generated";
import { CreatePartDocument } from "#/parts/form/CreatePart.generated";
import { EditPartDocument } from "#/parts/form/EditPart.generated";
import { EMPTY_PART_FORM } from "#/parts/form/getPartDetailsForm";
import { PartForm } from "#/parts/form/PartForm";
import { getCreateObject } from "#/parts/form/partInputs";
import { PartListQueryDocument } from "#/parts/list/PartListQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useCodeGeneration } from "#/parts/shared/codes/useCodeGeneration";
import { useDraft } from "#/ui/entities/useDraft";

export function PartCreateScreen({
  componentId,
  defaultData,
  formId = NEW_FORM_ID,
  onDone,
}: PropsOf<"screens.part.create">) {
  const organizationId = useAuthUserRole().organization?.id;
  const { saveDraft, onChangeForm, ...draft } = useDraft(partForm, formId, {
    start: defaultData,
    belongsTo: formId === NEW_FORM_ID ? defaultData?.barcode : undefined,
  });
  const form = useCodeGeneration(draft.form);
  const [editPart] = useZLMutation(EditPartDocument);
  const [createPart] = useZLMutation(CreatePartDocument, {
    update: (cache, { data }) =>
      updateCachedLists(cache, data?.createPart?.part, getOrganizationLists("parts")),
  });

  async function create() {
    const input = getCreateObject(form);
    const pending = createOnce({ form, onChangeForm }, input, {
      async findAlike({ name }, errand) {
        const { me } = await errand.query(PartListQueryDocument, {
          filters: { searchQuery: name?.trim() },
          // Hundreds may have these words in their names.
          sortBy: { sorters: [{ column: IPartSortableColumn.CreatedAt, direction: ISortDirection.Desc }] },
          pagination: { limit: PAGE_SIZE },
        });
        return (me?.organization?.parts?.data ?? []).filter(isNamed(name));
      },
      getCreator: async ({ id }, errand) =>
        (await errand.query(PartDetailsQueryDocument, { id })).part?.creator,
      send: () => createPart({ variables: { input: { part: input, organizationId } } }),
      async edit({ id: partId }, part) {
        const { data } = await editPart({ variables: { input: { partId, part } } });
        return data?.editPart;
      },
      toAnswer: (outcome, found) => ({
        data: { createPart: { ...outcome, part: { ...found, unitCost: input.unitCost } } },
      }),
    });
    const saved = await saveDraft(runSingleMutation(pending, { requires: "part" }));
    if (!saved) return;
    const { part } = saved;
    if (!part) return;
    trackCreation(part.id, input);
    if (!(await navigation.close(componentId, { waitsForReturn: !!onDone }))) return;
    if (onDone) onDone(part);
    else await pushOnTab(HOME_TAB_ID.TAB_SETTINGS, getPartDetails(part.id));
  }

  return (
    <PartForm
      componentId={componentId}
      isEdit={false}
      form={form}
      defaultForm={EMPTY_PART_FORM}
      canEditCost
      canRestock
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}

const trackCreation = (partId: number, input: ReturnType<typeof getCreateObject>) =>
  Analytics.trackMutation("part.create", {
    partId,
    assetCount: !!input.assetIds?.length,
    attachmentCount: input.attachments.length,
    vendorCount: input.vendorIds?.length ?? 0,
    hasArea: !!input.area,
    hasAvailableQuantity: input.availableQuantity !== undefined,
    hasBarcode: !!input.barcode,
    hasCustomFieldValue: !!input.customFieldValues?.length,
    hasDescription: !!input.description,
    hasGenerateNewBarcode: !!input.generateNewBarcode,
    hasLocation: !!input.locationId,
    hasMinimumQuantity: input.minimumQuantity !== undefined,
    hasThumbnail: !!input.thumbnail,
    hasUnitCost: input.unitCost !== undefined,
  });
