import { use, useEffect, useEffectEvent, useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { updateSearchedLists } from "#/data/graphql/updateSearchedLists";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { usePartForm } from "#/data/store/partForm";
import { getPartDetails } from "#/layouts/parts";
import type { ScreenProps } from "#/layouts/screens";
import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { CreatePartDocument } from "#/parts/form/CreatePart.generated";
import { EMPTY_PART_FORM } from "#/parts/form/getPartDetailsForm";
import { PartForm } from "#/parts/form/PartForm";
import { getCreateObject } from "#/parts/form/partInputs";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDraftSending } from "#/ui/entities/useDraftSending";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useDropDraft } from "#/ui/entities/useDropDraft";

type Props = ScreenProps["screens.part.create"] & ComponentProps;

export function PartCreateScreen({ componentId, defaultData: { name, barcode } = {}, onDone }: Props) {
  const organizationId = use(AuthUserContext).organization?.id;
  const { form = {}, onChangeForm } = usePartForm(NEW_FORM_ID);
  const sendDraft = useDraftSending(form, onChangeForm);
  const [startsEmpty] = useState(!name && !form.name);
  const [createPart] = useZLMutation(CreatePartDocument, {
    update: (cache, { data }) =>
      updateSearchedLists(cache, data?.createPart?.part, { organizationId, field: "parts" }),
  });

  useDidMount(() => {
    // A failed save may have left a draft here. It isn't the part that was asked for.
    if (name || barcode) onChangeForm(null);
    onChangeForm({ ...(name && { name }), ...(barcode && { barcode }) });
  });
  useDropDraft(() => onChangeForm(null));

  const autoGenerate =
    useOrganizationFormQuery().data?.me?.organization?.barcodeGenerationOptions?.autoGenerate;
  const [givenCode] = useState(barcode ?? form.barcode);
  const generateCode = useEffectEvent(() => {
    // The setting may arrive late. A code that was typed or scanned in the meantime stays.
    if ((form.barcode ?? givenCode) === givenCode) onChangeForm({ generateNewBarcode: true });
  });
  useEffect(() => {
    if (autoGenerate) generateCode();
  }, [autoGenerate]);

  async function create() {
    const input = getCreateObject(form);
    const pending = createPart({ variables: { input: { part: input, organizationId } } });
    const run = await sendDraft(runSingleMutation(componentId, "part.create", pending, { requires: "part" }));
    if (!run.success) return showMutationFailure(run);
    const { part } = run.data;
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
      focusesName={startsEmpty}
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
