import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { isInDoubt, NEW_FORM_ID } from "#/data/store/createFormSlice";
import { type MeterReadingDraft, meterReadingForm } from "#/data/store/meterReadingForm";
import { useTexts } from "#/i18n/entityLabels";
import { readNumber } from "#/i18n/numbers";
import { MeterReadingSheet } from "#/meters/readings/sheet/MeterReadingSheet";
import { useCreateReading } from "#/meters/readings/sheet/useCreateReading";
import type { IMeterSummaryFragmentWithLastReadingFragment } from "#/meters/shared/MeterSummaryFragmentWithLastReading.generated";
import { Analytics } from "#/outside/Analytics";
import { getAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { useDraft } from "#/ui/entities/useDraft";

interface Props {
  meter: IMeterSummaryFragmentWithLastReadingFragment;
  show: boolean;
  onSuccess: () => void;
  onClose: () => void;
  onLeft: () => void;
}

const EMPTY: MeterReadingDraft = { value: "", clientAttachments: [] };

/** Records a new reading. */
export function MeterReadingSheetContainer({ onSuccess, onClose, onLeft, ...sheet }: Props) {
  const { t, labels } = useTexts();
  const meterId = sheet.meter.id;
  const { form, onChangeForm, saveDraft } = useDraft(meterReadingForm, `${NEW_FORM_ID}-${meterId}`);
  const createReading = useCreateReading({ form, onChangeForm });
  const value = readNumber(form.value ?? "");

  async function record() {
    if (value === undefined) return false;
    const { clientAttachments: sentFiles } = { ...EMPTY, ...form };
    const { attachments } = getAttachmentsForCreate({ clientAttachments: sentFiles });
    const pending = createReading({ meterId, value, attachments });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) {
      Analytics.trackMutation("meterReading.create", {
        meterId,
        value,
        hasAttachments: attachments.length > 0,
      });
      // If the answer is late, the next reading may have been begun: it stays, without the files that were sent.
      onChangeForm((held) => {
        const newFiles = (held.clientAttachments ?? []).filter((file) => !sentFiles.includes(file));
        return held.value === form.value && newFiles.length === 0 ? null : { clientAttachments: newFiles };
      });
      onSuccess();
    }
    return !!saved;
  }

  return (
    <MeterReadingSheet
      {...sheet}
      title={t("meters::newMeterReading", labels)}
      form={form}
      defaultForm={EMPTY}
      canSubmit={value !== undefined}
      onChange={onChangeForm}
      onSubmit={record}
      onClose={() => {
        onClose();
        // The next one isn't a correction of what may have arrived.
        if (isInDoubt(form)) onLeft();
      }}
    />
  );
}
