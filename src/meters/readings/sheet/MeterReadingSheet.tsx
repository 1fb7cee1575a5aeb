import type { FormUpdate } from "#/data/store/createFormSlice";
import type { MeterReadingDraft } from "#/data/store/meterReadingForm";
import { useTexts } from "#/i18n/entityLabels";
import { formatMeasure } from "#/meters/formatMeasure";
import { SheetWithAttachments } from "#/ui/attachments/SheetWithAttachments";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  show: boolean;
  title: string;
  meter?: { unit?: string | null; lastReading?: { value?: number | null } | null } | null;
  /** Holds only what was changed. */
  form?: Partial<MeterReadingDraft>;
  defaultForm: MeterReadingDraft;
  canSubmit: boolean;
  onChange: (update: FormUpdate<MeterReadingDraft>) => void;
  /** Resolves to whether the sheet may close. */
  onSubmit: () => Promise<boolean>;
  onClose: () => void;
}

export function MeterReadingSheet({ meter, form, defaultForm, onChange, ...sheet }: Props) {
  const { t, labels } = useTexts();
  const { value, clientAttachments } = { ...defaultForm, ...form };
  const { unit, lastReading } = meter ?? {};
  const label = t("meters::submitNewMeter", labels);

  return (
    <SheetWithAttachments
      {...sheet}
      doneText={t("actions.submit")}
      clientAttachments={clientAttachments}
      onUpdateAttachments={(update) =>
        onChange((draft) => {
          const before = draft.clientAttachments ?? defaultForm.clientAttachments;
          const after = update(before);
          // An upload may end after the draft was dropped. That mustn't make a new draft.
          return after === before ? {} : { clientAttachments: after };
        })
      }
    >
      <ThemedText color="textDefault" size="Normal">
        {label}
      </ThemedText>
      <NumberField
        autoFocus
        aria-label={label}
        keyboardType={ZLKeyboardTypes.AllNumbers}
        value={value}
        append={unit}
        onChangeText={(text) => onChange({ value: text })}
      />
      {lastReading && (
        <ThemedText color="textSupporting" size="Small">
          {`${t("meters::lastReadingValueMobile", labels)} ${formatMeasure(lastReading.value, unit)}`}
        </ThemedText>
      )}
    </SheetWithAttachments>
  );
}
