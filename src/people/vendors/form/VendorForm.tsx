import type { ReactNode } from "react";
import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { ColorSwatches } from "#/people/colors/ColorSwatches";
import type { VendorFormValues } from "#/people/vendors/form/vendorValues";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityForm, type EntityFormState } from "#/ui/entities/EntityForm";
import { CustomFields, DescriptionField } from "#/ui/entities/formSections";
import type { FormFields } from "#/ui/entities/getFormFields";

interface Props extends EntityFormState {
  fields: FormFields<VendorFormValues>;
  customFields?: readonly IBaseCustomFieldFragment[] | null;
  /** The contacts, locations, assets and files. */
  children: ReactNode;
}

export function VendorForm({ fields, customFields, children, ...state }: Props) {
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const { values, defaultForm, change } = fields;
  return (
    <EntityForm
      {...state}
      fields={fields}
      namePlaceholder={placeholders.vendor || t("vendors-form::namePlaceholder", labels)}
    >
      <Spacer />
      <PaddedContainer>
        <ColorSwatches
          title={t("vendors-form::vendorColor", labels)}
          color={values.color}
          defaultColor={defaultForm.color}
          onChange={(color) => change({ color })}
        />
      </PaddedContainer>
      <DescriptionField value={values.description} onChangeText={(description) => change({ description })} />
      <CustomFields {...fields.customValues} fields={customFields} />
      {children}
      <Spacer.SmallBackgroundShade />
    </EntityForm>
  );
}
