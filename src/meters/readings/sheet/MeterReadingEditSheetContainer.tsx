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
import { dropIfOld, useDraft } from "#/ui/entities/useDraft";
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
  const { form, onChangeForm, saveDraft } = useDraft(meterReadingForm, meterReadingId, {
    onUnfinished: dropIfOld,
  });
  const [editMeterReading] = useZLMutation(EditMeterReadingDocument, {
    update: (cache, { data }) => updateCachedHistory(cache, data?.editMeterReading?.meterReading),
  });
  const sendMerged = useMergedDraft(
    { form, onChangeForm },
    { data: { meterReading }, refetch: onRefetch },
    (data) => data.meterReading && getForm(data.meterReading),
  );

  async function save() {
    // Who only adds a file sends no value: somebody may have corrected it meanwhile.
    const value = form.value === undefined ? undefined : readNumber(form.value);
    if (form.value !== undefined && value === undefined) {
      showErrorAlert(t("meters::valueError"));
      return false;
    }
    const pending = sendMerged(({ clientAttachments }) => {
      const attachments = getThumbnailAndAttachmentsForEdit(clientAttachments).newAttachments;
      return editMeterReading({
        variables: { input: { meterReadingId, meterReading: { value, attachments } } },
      });
    });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) {
      Analytics.trackMutation("meterReading.edit", {
        meterReadingId,
        value: value ?? meterReading.value,
        hasAttachments: !!form.clientAttachments?.length,
      });
      // If the answer is late, the person may have changed the reading again: that draft stays.
      onChangeForm((held) => (held === form ? null : held));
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
