import { useRef } from "react";
import { getPlaceName } from "#/data/pickedEntities";
import type { MeterForm } from "#/data/store/meterForm";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import type { MeterFormField } from "#/meters/form/getMeterFormErrors";
import { MeasurementTypeField } from "#/meters/form/MeasurementTypeField";
import { ReadingFrequencyField } from "#/meters/form/ReadingFrequencyField";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityForm, type EntityFormState } from "#/ui/entities/EntityForm";
import { FilesField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionSeparator } from "#/ui/rows/Section";

interface Props extends EntityFormState {
  fields: FormFields<MeterForm>;
  offersType: boolean;
  getError: (field: MeterFormField) => string | undefined;
  onGoToAssetPick: () => void;
  onResetAsset: () => void;
  onGoToLocationPick: () => void;
  onGoToMeterUnitPick: () => void;
}

export function MeterFormView({ fields, banner, getError, ...props }: Props) {
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const scrollView = useRef<ScrollView>(null);
  const { values, change } = fields;
  const { unit, asset, location } = values;

  return (
    <EntityForm
      fields={fields}
      banner={banner}
      namePlaceholder={placeholders.meter || t("meters::enterMeterName", labels)}
      nameError={getError("name")}
      scrollViewRef={scrollView}
    >
      <Spacer />
      <SectionSeparator />
      <ResettableSectionRow
        label={t("meters::measurementUnit")}
        content={unit || t("meters::selectUnit")}
        hasValue={unit !== ""}
        errorText={getError("unit")}
        onPress={props.onGoToMeterUnitPick}
        onReset={() => change({ unit: "" })}
      />
      {props.offersType && <MeasurementTypeField values={values} onChange={change} />}
      <SectionSeparator />
      {/* With an asset, the location is the asset's. */}
      <Rows>
        <ResettableSectionRow
          label={labels.location}
          content={getPlaceName(location) || t("meters::assignEntity", { entity: labels.location })}
          hasValue={!!location}
          onPress={asset ? undefined : props.onGoToLocationPick}
          onReset={asset ? undefined : () => change({ location: null })}
        />
        <ResettableSectionRow
          label={labels.asset}
          content={getPlaceName(asset) || t("meters::assignEntity", { entity: labels.asset })}
          hasValue={!!asset}
          onPress={props.onGoToAssetPick}
          onReset={props.onResetAsset}
        />
      </Rows>
      <SectionSeparator />
      <ReadingFrequencyField
        values={values}
        errorText={getError("readingFrequencyInterval")}
        onChange={change}
        onIntervalShown={() => scrollView.current?.scrollToEnd()}
      />
      <SectionSeparator />
      <FilesField {...fields.files} />
      <Spacer />
    </EntityForm>
  );
}
