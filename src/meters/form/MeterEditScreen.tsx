import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { type MeterForm, meterForm } from "#/data/store/meterForm";
import type { PropsOf } from "#/layouts/screens";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import { EditMeterDocument } from "#/meters/form/EditMeter.generated";
import { MeterFormContainer } from "#/meters/form/MeterFormContainer";
import { getMeterForm, getMeterUpdateObject, joinReadingFrequency } from "#/meters/form/meterInputs";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function MeterEditScreen({ componentId, meterId }: PropsOf<"screens.meter.edit">) {
  const { data, ...query } = useZLQuery(MeterDetailsQueryDocument, { variables: { id: meterId } });
  const { saveDraft, ...draft } = useDraft(meterForm, meterId);
  const [editMeter] = useZLMutation(EditMeterDocument);
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data, ...query },
    ({ meter }) => meter && getMeterForm(meter),
    joinReadingFrequency,
  );

  async function update(shown: MeterForm) {
    const meter = getMeterUpdateObject(form, shown);
    const pending = sendMerged((draft) =>
      editMeter({ variables: { input: { meterId, meter: getMeterUpdateObject(draft, shown) } } }),
    );
    const saved = await saveDraft(runSingleMutation(pending));
    if (!saved) return;
    Analytics.trackMutation("meter.edit", {
      meterId,
      hasAsset: !!meter.assetId,
      hasLocation: !!meter.locationId,
      readingFrequencyInterval: meter.readingFrequency?.interval,
      readingFrequencyType: meter.readingFrequency?.type,
      unit: meter.unit,
    });
    await navigation.close(componentId);
  }

  function renderForm() {
    if (!data?.meter) return null;
    const stored = getMeterForm(data.meter);
    return (
      <MeterFormContainer
        componentId={componentId}
        mode="edit"
        form={form}
        defaultForm={stored}
        isDisabled={!hasChanges(getMeterUpdateObject(form, stored))}
        onChange={onChangeForm}
        onSubmit={() => update({ ...stored, ...form })}
      />
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {renderForm}
    </StandardQueryHandlerContainer>
  );
}
