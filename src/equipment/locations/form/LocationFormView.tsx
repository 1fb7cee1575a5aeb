import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import { TeamsAndVendors } from "#/equipment/form/TeamsAndVendors";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityForm, type EntityFormState } from "#/ui/entities/EntityForm";
import { CustomFields, DescriptionField, FilesField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionTitle } from "#/ui/rows/Section";

interface Props extends EntityFormState {
  fields: FormFields<LocationFormValues>;
  customFields?: readonly IBaseCustomFieldFragment[] | null;
  /** Absent where the location can have no parent. */
  onPickParent?: () => void;
}

export function LocationFormView({ fields, customFields, onPickParent, ...state }: Props) {
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const { values, change } = fields;
  const parentLabel = t("componentLabels.parentEntity", { entity: labels.location });

  return (
    <EntityForm
      {...state}
      fields={fields}
      namePlaceholder={placeholders.location || t("locations-form::namePlaceholder", labels)}
    >
      <DescriptionField value={values.description} onChangeText={(description) => change({ description })} />
      <Spacer.Small />
      <SectionTitle>{t("componentLabels.address")}</SectionTitle>
      <PaddedContainer>
        <BorderedTextInput
          placeholder={t("placeholders.address")}
          textContentType="fullStreetAddress"
          value={values.address}
          onChangeText={(address) => change({ address })}
        />
      </PaddedContainer>
      <Spacer />
      <Spacer.SmallBackgroundShade />
      <CustomFields {...fields.customValues} fields={customFields} />
      <Rows>
        <TeamsAndVendors
          fields={fields}
          teamsLabel={t("teamInCharge", { ...labels, count: ObjectCount.MULTIPLE })}
        />
        <FilesField {...fields.files} />
        {onPickParent && (
          <ResettableSectionRow
            label={parentLabel}
            content={values.parent?.name ?? parentLabel}
            contentAccent={!!values.parent}
            hasValue={!!values.parent}
            onPress={onPickParent}
            onReset={() => change({ parent: null })}
          />
        )}
      </Rows>
      <Spacer.SmallBackgroundShade />
    </EntityForm>
  );
}
