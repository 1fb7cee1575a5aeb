import type { ReactNode } from "react";
import type { IBaseCustomFieldFragment } from "#/data/fragments/BaseCustomFieldFragment.generated";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useEntityTitlePlaceholders } from "#/i18n/titlePlaceholders";
import { ColorSwatches } from "#/people/colors/ColorSwatches";
import type { VendorChanges, VendorFormValues } from "#/people/vendors/form/vendorValues";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { CustomFields, DescriptionField, FilesField, NameField } from "#/ui/entities/formSections";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

interface Props {
  componentId: string;
  values: VendorFormValues;
  defaultColor: string;
  nameError?: string;
  vendorCustomFields?: readonly IBaseCustomFieldFragment[] | null;
  onChange: (changes: VendorChanges) => void;
  onCustomFieldChange: (fieldId: number, value: string) => void;
  onAttachmentsChange: (update: AttachmentsUpdate) => void;
  /** The contacts, locations and assets. */
  children: ReactNode;
}

export function VendorForm({
  componentId,
  values,
  defaultColor,
  nameError,
  vendorCustomFields,
  onChange,
  onCustomFieldChange,
  onAttachmentsChange,
  children,
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const placeholders = useEntityTitlePlaceholders();
  const { clientAttachments } = values;
  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <NameField
          componentId={componentId}
          autoFocus={false}
          placeholder={placeholders.vendor || t("vendors-form::namePlaceholder", labels)}
          value={values.name}
          errorText={nameError}
          onChangeText={(name) => onChange({ name })}
        />
        <MultiImageAttachmentInput
          clientAttachments={clientAttachments}
          thumbnailId={values.thumbnailLocalId}
          onUpdateAttachments={onAttachmentsChange}
          onUpdateThumbnail={(thumbnailLocalId) => onChange({ thumbnailLocalId, clientAttachments })}
        />
        <Spacer />
        <PaddedContainer>
          <ColorSwatches
            title={t("vendors-form::vendorColor", labels)}
            color={values.color}
            defaultColor={defaultColor}
            onChange={(color) => onChange({ color })}
          />
        </PaddedContainer>
        <DescriptionField
          value={values.description}
          onChangeText={(description) => onChange({ description })}
        />
        <CustomFields
          componentId={componentId}
          fields={vendorCustomFields}
          values={values.customFieldValues}
          onChange={onCustomFieldChange}
        />
        {children}
        <FilesField clientAttachments={clientAttachments} onUpdateAttachments={onAttachmentsChange} />
        <Spacer.SmallBackgroundShade />
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
