import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import { EquipmentForm, type FormState, TeamsAndVendors } from "#/equipment/form/EquipmentForm";
import type { EquipmentFields } from "#/equipment/form/getEquipmentFields";
import type { LocationFormValues } from "#/equipment/shared/details/getDetailsForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/titlePlaceholders";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { CustomFields, FilesField } from "#/ui/entities/formSections";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { SectionTitle } from "#/ui/rows/Section";

interface Props extends FormState {
  fields: EquipmentFields<LocationFormValues>;
  customFields?: readonly IBaseCustomFieldFragment[] | null;
  onChange: (changes: Partial<LocationFormValues>) => void;
  /** Absent where the location can have no parent. */
  onPickParent?: () => void;
}

export function LocationFormView({ fields, customFields, onChange, onPickParent, ...state }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const placeholders = useEntityTitlePlaceholders();
  const { componentId, values } = fields;
  const parentLabel = t("componentLabels.parentEntity", { entity: labels.location });

  return (
    <EquipmentForm
      {...state}
      fields={fields}
      namePlaceholder={placeholders.location || t("locations-form::namePlaceholder", labels)}
    >
      <Spacer.Small />
      <SectionTitle>{t("componentLabels.address")}</SectionTitle>
      <PaddedContainer>
        <BorderedTextInput
          placeholder={t("placeholders.address")}
          textContentType="fullStreetAddress"
          value={values.address}
          onChangeText={(address) => onChange({ address })}
        />
      </PaddedContainer>
      <Spacer />
      <Spacer.SmallBackgroundShade />
      <CustomFields
        componentId={componentId}
        fields={customFields}
        values={values.customFieldValues}
        onChange={fields.changeCustomField}
      />
      <TeamsAndVendors
        fields={fields}
        teamsLabel={t("teamInCharge", { ...labels, count: ObjectCount.MULTIPLE })}
      />
      <FilesField
        clientAttachments={values.clientAttachments}
        onUpdateAttachments={fields.changeAttachments}
      />
      {onPickParent && (
        <ResettableSectionRow
          label={parentLabel}
          content={values.parent?.name ?? parentLabel}
          contentAccent={!!values.parent}
          hasValue={!!values.parent}
          showTopBorder
          onPress={onPickParent}
          onReset={() => onChange({ parent: null })}
        />
      )}
    </EquipmentForm>
  );
}
