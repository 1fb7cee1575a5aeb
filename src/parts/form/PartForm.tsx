import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PartFormValues } from "#/data/store/partForm";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { getPartFormErrors } from "#/parts/form/getPartFormErrors";
import { PartFormEntitiesQueryDocument } from "#/parts/form/PartFormEntitiesQuery.generated";
import { PartRelationFields } from "#/parts/form/PartRelationFields";
import { PartStockFields } from "#/parts/form/PartStockFields";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityForm } from "#/ui/entities/EntityForm";
import { CustomFields, DescriptionField } from "#/ui/entities/formSections";
import { type FormDraft, getFormFields } from "#/ui/entities/getFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { SectionSeparator } from "#/ui/rows/Section";

interface Props extends FormDraft<PartFormValues> {
  isEdit: boolean;
  canEditCost: boolean;
  canRestock: boolean;
  onSubmit: () => Promise<unknown>;
}

export function PartForm({ isEdit, canEditCost, canRestock, onSubmit, ...draft }: Props) {
  const { componentId } = draft;
  const { t, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const customFields = useZLQuery(PartFormEntitiesQueryDocument).data?.me?.organization?.partCustomFields;
  useDemoModeStop(componentId, "parts");

  const fields = getFormFields(draft);
  const { values, change } = fields;
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitPartForm",
    isEdit,
    attachments: values.clientAttachments,
    errors: getPartFormErrors(t, labels.part, values),
    onSubmit,
  });

  return (
    <EntityForm
      fields={fields}
      banner={banner}
      namePlaceholder={placeholders.part || t("parts-form::enterName", labels)}
      nameError={getError("name")}
    >
      <DescriptionField
        placeholder={t("parts-form::addDescription")}
        value={values.description}
        onChangeText={(description) => change({ description })}
      />
      <Spacer />
      <SectionSeparator />
      <PartStockFields
        canEditCost={canEditCost}
        canRestock={canRestock}
        values={values}
        getError={getError}
        onChange={change}
      />
      <SectionSeparator />
      <CustomFields {...fields.customValues} fields={customFields} />
      <PartRelationFields fields={fields} />
      <Spacer />
    </EntityForm>
  );
}
