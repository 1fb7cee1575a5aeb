import type { FormUpdate } from "#/data/store/createFormSlice";
import type { MeterReadingDraft } from "#/data/store/meterReadingForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { formatMeasure } from "#/meters/formatMeasure";
import { readDecimal } from "#/meters/readDecimal";
import { SheetWithAttachments } from "#/ui/attachments/SheetWithAttachments";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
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
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { value, clientAttachments } = { ...defaultForm, ...form };
  const { unit, lastReading } = meter ?? {};
  // A sign, a point or a comma alone may be the beginning of a number.
  const isUnreadable = /[^\s+.,-]/.test(value) && readDecimal(value) === undefined;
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
      <BorderedTextInput
        autoFocus
        aria-label={label}
        keyboardType={ZLKeyboardTypes.AllNumbers}
        value={value}
        append={unit}
        errorText={isUnreadable ? t("meters::valueError") : undefined}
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
