import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { meterForm } from "#/data/store/meterForm";
import { getMeterDetails } from "#/layouts/meters";
import type { PropsOf } from "#/layouts/screens";
import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import { CreateMeterDocument } from "#/meters/form/CreateMeter.generated";
import { EditMeterDocument } from "#/meters/form/EditMeter.generated";
import { MeterFormContainer } from "#/meters/form/MeterFormContainer";
import { DEFAULT_METER_FORM, getMeterCreateObject } from "#/meters/form/meterInputs";
import { findMeters } from "#/meters/list/findMeters";
import { updateMeterLists } from "#/meters/list/updateMeterLists";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";

export function MeterCreateScreen({ componentId, onDone }: PropsOf<"screens.meter.create">) {
  const { form, onChangeForm, saveDraft } = useDraft(meterForm, NEW_FORM_ID);
  const [editMeter] = useZLMutation(EditMeterDocument);
  const [createMeter] = useZLMutation(CreateMeterDocument, {
    update: (cache, { data }) => updateMeterLists(cache, data?.createMeter?.meter),
  });

  async function create() {
    const input = getMeterCreateObject(form);
    const pending = createOnce({ form, onChangeForm }, input, {
      findAlike: async ({ name }, errand) => (await findMeters(name, errand)).filter(isNamed(name)),
      getCreator: async ({ id }, errand) =>
        (await errand.query(MeterDetailsQueryDocument, { id })).meter?.creator,
      send: () => createMeter({ variables: { input: { meter: input } } }),
      async edit({ id: meterId }, meter) {
        const { data } = await editMeter({ variables: { input: { meterId, meter } } });
        return data?.editMeter;
      },
      toAnswer: (outcome, meter) => ({ data: { createMeter: { ...outcome, meter } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending, { requires: "meter" }));
    if (!saved) return;
    const { meter } = saved;
    if (!meter) return;
    Analytics.trackMutation("meter.create", {
      meterId: meter.id,
      attachmentCount: input.attachments.length,
      hasAsset: !!input.assetId,
      hasLocation: !!input.locationId,
      hasThumbnail: !!input.thumbnail,
      measurementType: input.measurementType,
      readingFrequencyInterval: input.readingFrequency?.interval,
      readingFrequencyType: input.readingFrequency?.type,
      unit: input.unit,
    });
    if (!(await navigation.close(componentId, { waitsForReturn: !!onDone }))) return;
    if (onDone) onDone(meter);
    else await pushOnTab(HOME_TAB_ID.TAB_SETTINGS, getMeterDetails(meter.id));
  }

  return (
    <MeterFormContainer
      componentId={componentId}
      mode="create"
      form={form}
      defaultForm={DEFAULT_METER_FORM}
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}
