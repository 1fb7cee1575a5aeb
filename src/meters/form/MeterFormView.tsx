import { useRef } from "react";
import type { MeterForm } from "#/data/store/meterForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/titlePlaceholders";
import type { MeterFormField } from "#/meters/form/getMeterFormErrors";
import { MeasurementTypeField } from "#/meters/form/MeasurementTypeField";
import { ReadingFrequencyField } from "#/meters/form/ReadingFrequencyField";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { FilesField, NameField } from "#/ui/entities/formSections";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { SectionSeparator } from "#/ui/rows/Section";

interface Props {
  componentId: string;
  values: MeterForm;
  focusesName: boolean;
  offersType: boolean;
  getError: (field: MeterFormField) => string | undefined;
  onChange: (changes: Partial<MeterForm>) => void;
  onAttachmentsChange: (update: AttachmentsUpdate) => void;
  onGoToAssetPick: () => void;
  onGoToLocationPick: () => void;
  onGoToMeterUnitPick: () => void;
}

export function MeterFormView({
  componentId,
  values,
  getError,
  onChange,
  onAttachmentsChange,
  ...props
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const placeholders = useEntityTitlePlaceholders();
  const scrollView = useRef<ScrollView>(null);
  const { unit, asset, location, clientAttachments } = values;

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView scrollViewRef={scrollView} backgroundColor="backgroundDefault">
        <NameField
          componentId={componentId}
          autoFocus={props.focusesName}
          placeholder={placeholders.meter || t("meters::enterMeterName", labels)}
          value={values.name}
          errorText={getError("name")}
          onChangeText={(name) => onChange({ name })}
        />
        <MultiImageAttachmentInput
          clientAttachments={clientAttachments}
          thumbnailId={values.thumbnailLocalId}
          onUpdateAttachments={onAttachmentsChange}
          onUpdateThumbnail={(thumbnailLocalId) => onChange({ thumbnailLocalId, clientAttachments })}
        />
        <Spacer />
        <SectionSeparator />
        <ResettableSectionRow
          label={t("meters::measurementUnit")}
          content={unit || t("meters::selectUnit")}
          hasValue={unit !== ""}
          errorText={getError("unit")}
          onPress={props.onGoToMeterUnitPick}
          onReset={() => onChange({ unit: "" })}
        />
        {props.offersType && <MeasurementTypeField values={values} onChange={onChange} />}
        <SectionSeparator />
        {/* With an asset, the location is the asset's. */}
        <ResettableSectionRow
          label={labels.location}
          content={location?.name ?? t("meters::assignEntity", { entity: labels.location })}
          hasValue={!!location}
          onPress={asset ? undefined : props.onGoToLocationPick}
          onReset={asset ? undefined : () => onChange({ location: null })}
        />
        <ResettableSectionRow
          label={labels.asset}
          content={asset?.name ?? t("meters::assignEntity", { entity: labels.asset })}
          hasValue={!!asset}
          showTopBorder
          onPress={props.onGoToAssetPick}
          onReset={() => onChange({ asset: null })}
        />
        <SectionSeparator />
        <ReadingFrequencyField
          values={values}
          errorText={getError("readingFrequencyInterval")}
          onChange={onChange}
          onIntervalShown={() => scrollView.current?.scrollToEnd()}
        />
        <FilesField clientAttachments={clientAttachments} onUpdateAttachments={onAttachmentsChange} />
        <Spacer />
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
