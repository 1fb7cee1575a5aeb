import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { PartFormValues } from "#/data/store/partForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/titlePlaceholders";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { getPartFormErrors } from "#/parts/form/getPartFormErrors";
import { PartFormEntitiesQueryDocument } from "#/parts/form/PartFormEntitiesQuery.generated";
import { PartRelationFields } from "#/parts/form/PartRelationFields";
import { PartStockFields } from "#/parts/form/PartStockFields";
import { CodeField } from "#/parts/shared/codes/CodeField";
import { useFindExistingBarcodeParent } from "#/parts/shared/codes/useFindExistingBarcodeParent";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { CustomFields, DescriptionField, FilesField, NameField } from "#/ui/entities/formSections";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { SectionSeparator } from "#/ui/rows/Section";

interface Props {
  componentId: string;
  isEdit: boolean;
  focusesName?: boolean;
  /** What was changed. */
  form: Partial<PartFormValues>;
  defaultForm: PartFormValues;
  canEditCost: boolean;
  canRestock: boolean;
  onChange: (update: FormUpdate<PartFormValues>) => void;
  onSubmit: () => Promise<unknown>;
}

export function PartForm({
  componentId,
  isEdit,
  focusesName = false,
  form,
  defaultForm,
  onChange,
  onSubmit,
  ...rights
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const placeholders = useEntityTitlePlaceholders();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const customFields = useZLQuery(PartFormEntitiesQueryDocument).data?.me?.organization?.partCustomFields;
  useDemoModeStop(componentId, "parts");

  const values = { ...defaultForm, ...form };
  const { clientAttachments } = values;
  const newCode = values.barcode === defaultForm.barcode ? "" : values.barcode;
  const existingBarcodeParent = useFindExistingBarcodeParent(newCode, "PartSku");
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitPartForm",
    isEdit,
    attachments: clientAttachments,
    errors: getPartFormErrors(t, labels.part, values),
    onSubmit,
  });
  const updateAttachments = (update: AttachmentsUpdate) =>
    onChange((draft) => getThumbnailLocalIdAndClientAttachmentsForFormChange(draft, defaultForm, update));

  return (
    <BannerContainer banner={banner}>
      <KeyboardAvoidingWrapper>
        <FormScrollView backgroundColor="backgroundDefault">
          <NameField
            componentId={componentId}
            autoFocus={focusesName}
            placeholder={placeholders.part || t("parts-form::enterName", labels)}
            value={values.name}
            errorText={getError("name")}
            onChangeText={(name) => onChange({ name })}
          />
          <MultiImageAttachmentInput
            clientAttachments={clientAttachments}
            thumbnailId={values.thumbnailLocalId}
            onUpdateAttachments={updateAttachments}
            onUpdateThumbnail={(thumbnailLocalId) => onChange({ thumbnailLocalId, clientAttachments })}
          />
          <DescriptionField
            placeholder={t("parts-form::addDescription")}
            value={values.description}
            onChangeText={(description) => onChange({ description })}
          />
          <Spacer />
          <SectionSeparator />
          <PartStockFields {...rights} values={values} getError={getError} onChange={onChange} />
          <SectionSeparator />
          <CustomFields
            componentId={componentId}
            fields={customFields}
            values={{ ...defaultForm.customFieldValues, ...form.customFieldValues }}
            onChange={(id, value) =>
              onChange((draft) => ({ customFieldValues: { ...draft.customFieldValues, [id]: value } }))
            }
          />
          {!!barcodeModuleEnabled && (
            <CodeField
              componentId={componentId}
              barcode={values.barcode}
              generateNewBarcode={values.generateNewBarcode}
              existingBarcodeParent={existingBarcodeParent}
              onChange={onChange}
            />
          )}
          <PartRelationFields componentId={componentId} values={values} onChange={onChange} />
          <FilesField clientAttachments={clientAttachments} onUpdateAttachments={updateAttachments} />
          <Spacer />
        </FormScrollView>
      </KeyboardAvoidingWrapper>
    </BannerContainer>
  );
}
