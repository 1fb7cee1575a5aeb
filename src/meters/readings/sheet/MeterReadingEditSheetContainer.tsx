import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { meterReadingForm } from "#/data/store/meterReadingForm";
import { useTexts } from "#/i18n/entityLabels";
import { readNumber, showNumber } from "#/i18n/numbers";
import type { IMeterReadingDetailsQuery } from "#/meters/readings/details/MeterReadingDetailsQuery.generated";
import type { IMeterReadingDetailsFragment } from "#/meters/readings/MeterReadingDetailsFragment.generated";
import { EditMeterReadingDocument } from "#/meters/readings/sheet/EditMeterReading.generated";
import { MeterReadingSheet } from "#/meters/readings/sheet/MeterReadingSheet";
import { updateCachedHistory } from "#/meters/readings/updateCachedHistory";
import { Analytics } from "#/outside/Analytics";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import { useDraft } from "#/ui/entities/useDraft";
import { type MergedQuery, useMergedDraft } from "#/ui/entities/useMergedDraft";

interface Props {
  meterReading: IMeterReadingDetailsFragment;
  onRefetch: MergedQuery<IMeterReadingDetailsQuery>["refetch"];
  show: boolean;
  onClose: () => void;
}

const getForm = (meterReading: IMeterReadingDetailsFragment) => ({
  value: showNumber(meterReading.value),
  clientAttachments: getThumbnailLocalIdAndClientAttachmentsForEdit(meterReading).clientAttachments,
});

export function MeterReadingEditSheetContainer({ meterReading, onRefetch, ...sheet }: Props) {
  const { t, labels } = useTexts();
  const meterReadingId = meterReading.id;
  const { saveDraft, ...draft } = useDraft(meterReadingForm, meterReadingId);
  const [editMeterReading] = useZLMutation(EditMeterReadingDocument, {
    update: (cache, { data }) => updateCachedHistory(cache, data?.editMeterReading?.meterReading),
  });
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data: { meterReading }, refetch: onRefetch },
    (data) => data.meterReading && getForm(data.meterReading),
  );

  async function save() {
    const typed = readNumber(form.value ?? "");
    if (form.value !== undefined && typed === undefined) {
      showErrorAlert(t("meters::valueError"));
      return false;
    }
    const pending = sendMerged(({ value, clientAttachments }) => {
      const { newAttachments: attachments } = getThumbnailAndAttachmentsForEdit(clientAttachments);
      const reading = { value: readNumber(value ?? ""), attachments };
      return editMeterReading({ variables: { input: { meterReadingId, meterReading: reading } } });
    });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) {
      Analytics.trackMutation("meterReading.edit", {
        meterReadingId,
        value: typed ?? meterReading.value,
        hasAttachments: !!form.clientAttachments?.length,
      });
      // If the answer is late, the person may have changed the reading again: that draft stays.
      onChangeForm((held) =>
        held.value === form.value && held.clientAttachments === form.clientAttachments ? null : held,
      );
    }
    return !!saved;
  }

  return (
    <MeterReadingSheet
      {...sheet}
      title={t("meters::editMeterReading", labels)}
      meter={meterReading.meter}
      form={form}
      defaultForm={getForm(meterReading)}
      canSubmit={hasChanges(form)}
      onChange={onChangeForm}
      onSubmit={save}
    />
  );
}
