import { useTranslation } from "#/i18n/i18n";
import { SettingsPage } from "#/settings/layout/SettingsPage";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { RoundPictureInput } from "#/ui/pictures/RoundPictureInput";
import { ThemedText } from "#/ui/text/ThemedText";

export interface OrganizationFormValues {
  name: string;
  img: string;
}

interface Props {
  values: OrganizationFormValues;
  nameError?: string;
  onFormChange: (changes: Partial<OrganizationFormValues>) => void;
  onUploadingChange: (isUploading: boolean) => void;
}

export function OrganizationEditForm({ values, nameError, onFormChange, onUploadingChange }: Props) {
  const { t } = useTranslation();
  const title = t("organization-settings::organizationName");
  return (
    <KeyboardAvoidingWrapper>
      <SettingsPage>
        <RoundPictureInput
          type="ORGANIZATION"
          size={128}
          src={values.img || null}
          onChange={({ resizableUrl }) => resizableUrl && onFormChange({ img: resizableUrl })}
          onUploadingChange={onUploadingChange}
        />
        <Spacer />
        <PaddedContainer>
          <ThemedText color="textDefault" size="Medium" weight="SemiBold">
            {title}
          </ThemedText>
          <Spacer.Small />
          <BorderedTextInput
            placeholder={title}
            autoCorrect={false}
            returnKeyType="done"
            value={values.name}
            errorText={nameError}
            onChangeText={(name) => onFormChange({ name })}
          />
        </PaddedContainer>
        <Spacer.Small />
      </SettingsPage>
    </KeyboardAvoidingWrapper>
  );
}
