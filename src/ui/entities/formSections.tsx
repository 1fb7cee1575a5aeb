import { Fragment } from "react";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { MultiAttachmentInput } from "#/ui/attachments/MultiAttachmentInput";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { MAX_TITLE_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { type CustomField, CustomFieldInput } from "#/ui/inputs/CustomFieldInput";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { endsWithReturn } from "#/ui/inputs/endsWithReturn";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { SectionTitle } from "#/ui/rows/Section";
import { SectionRow } from "#/ui/rows/SectionRow";

/* Fields that many forms share. */

interface TextProps {
  value: string;
  errorText?: string;
  onChangeText: (text: string) => void;
}

interface NameProps extends TextProps {
  componentId: string;
  autoFocus: boolean;
  placeholder: string;
}

/** Wraps a long name, but takes no line breaks: searches would miss it. */
export const NameField = ({ componentId, autoFocus, onChangeText, ...input }: NameProps) => (
  <PaddedContainer>
    <Spacer />
    <AutoFocusInputProvider componentId={componentId} autoFocus={autoFocus}>
      {(inputRef) => (
        <UnderlineTextInput
          {...input}
          {...endsWithReturn}
          inputRef={inputRef}
          multiline
          warningLength={MAX_TITLE_CHAR_LIMIT}
          onChangeText={(text) => onChangeText(text.replaceAll(/[\r\n]+/g, " "))}
        />
      )}
    </AutoFocusInputProvider>
    <Spacer />
  </PaddedContainer>
);

export function DescriptionField(input: TextProps & { placeholder?: string }) {
  const { t } = useTranslation();
  return (
    <>
      <Spacer.Small />
      <SectionTitle>{t("componentLabels.description")}</SectionTitle>
      <PaddedContainer>
        <DescriptionInput placeholder={t("placeholders.description")} {...input} />
      </PaddedContainer>
    </>
  );
}

interface CustomFieldsProps {
  componentId: string;
  fields?: readonly (CustomField & { id: number })[] | null;
  /** By the id of their field. */
  values: Readonly<Record<string, string>>;
  onChange: (fieldId: number, value: string) => void;
}

export function CustomFields({ componentId, fields, values, onChange }: CustomFieldsProps) {
  if (!fields?.length) return null;
  return (
    <>
      <Spacer.Small />
      {fields.map((field) => (
        <Fragment key={field.id}>
          <SectionTitle>{field.label}</SectionTitle>
          <PaddedContainer>
            <CustomFieldInput
              componentId={componentId}
              customField={field}
              value={values[field.id] ?? ""}
              onChange={(value) => onChange(field.id, value)}
            />
          </PaddedContainer>
          <Spacer />
        </Fragment>
      ))}
      <Spacer.SmallBackgroundShade />
    </>
  );
}

interface FilesProps {
  clientAttachments: ClientAttachment[];
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
  includesPictures?: boolean;
  errorText?: string;
}

export function FilesField({ errorText, ...files }: FilesProps) {
  const { t } = useTranslation();
  return (
    <MultiAttachmentInput {...files}>
      {({ onStartPicking }) => (
        <SectionRow
          label={t("componentLabels.file", { count: ObjectCount.MULTIPLE })}
          content={t("attachments::actions.attach")}
          errorText={errorText}
          onPress={onStartPicking}
        />
      )}
    </MultiAttachmentInput>
  );
}
