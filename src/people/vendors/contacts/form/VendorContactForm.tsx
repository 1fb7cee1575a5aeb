import type { TextInputProps } from "react-native";
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { ColorSwatches } from "#/people/colors/ColorSwatches";
import type { ContactErrors, VendorContactFormValues } from "#/people/vendors/contacts/form/contactRules";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { TitledTextInput } from "#/ui/inputs/TitledTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";

interface Props {
  form: VendorContactFormValues;
  defaultColor: string;
  errors: ContactErrors;
  onChange: (field: keyof VendorContactFormValues, value: string) => void;
}

export function VendorContactForm({ form, defaultColor, errors, onChange }: Props) {
  const { t } = useTranslation();
  const phone = { keyboardType: ZLKeyboardTypes.PhoneNumber };

  function renderField(field: keyof VendorContactFormValues, title: string, input?: TextInputProps) {
    const error = errors[field];
    return (
      <TitledTextInput
        {...input}
        title={title}
        value={form[field]}
        errorText={error && t(`vendors-contacts::errors.${error}`)}
        onChangeText={(value) => onChange(field, value)}
      />
    );
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <TeamThumbnail name={form.name.trim() || "C"} color={form.color} size={96} style={styles.picture} />
        <PaddedContainer>
          {renderField("name", t("componentLabels.fullName"), { autoCapitalize: "words" })}
          {renderField("role", t("vendors-contacts::roleArea"))}
          {renderField("email", t("componentLabels.email"), {
            keyboardType: ZLKeyboardTypes.EmailAddress,
            textContentType: "emailAddress",
            autoCapitalize: "none",
          })}
          {renderField("phoneNumber", t("componentLabels.phoneNumber"), phone)}
          {renderField("extension", t("vendors-contacts::extension"), phone)}
          <Spacer />
          <ColorSwatches
            title={t("vendors-contacts::contactColor")}
            color={form.color}
            defaultColor={defaultColor}
            onChange={(color) => onChange("color", color)}
          />
          <Spacer />
        </PaddedContainer>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: "center", marginTop: 3 * baseUnit } });
