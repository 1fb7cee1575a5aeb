import { StyleSheet, type TextInputProps, useWindowDimensions, View } from "react-native";
import { IAuthTypes, IVerificationState } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { formatLastVisit } from "#/people/profile/edit/formatLastVisit";
import { VerificationWarning } from "#/people/profile/edit/VerificationWarning";
import type { IProfileEditUserFragment } from "#/people/shared/ProfileEditUser.generated";
import { isLargeDevice } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { LargeDeviceWrapper } from "#/ui/containers/LargeDeviceWrapper";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { TitledTextInput } from "#/ui/inputs/TitledTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { RoundPictureInput } from "#/ui/pictures/RoundPictureInput";
import { ThemedText } from "#/ui/text/ThemedText";

export type ProfileForm = Partial<Record<"firstName" | "lastName" | "phoneNumber" | "email" | "img", string>>;

interface Props {
  user: IProfileEditUserFragment;
  /** Only the fields that were touched. */
  form: ProfileForm;
  errors: ProfileForm;
  onChange: (field: keyof ProfileForm, value: string) => void;
  onUploadingChange: (isUploading: boolean) => void;
}

export function ProfileEditView({ user, form, errors, onChange, onUploadingChange }: Props) {
  const { t, i18n } = useTranslation();
  const { width } = useWindowDimensions();
  const lastVisit = useAtThisMoment((now) => formatLastVisit(i18n, user.lastVisitedAt, now.getTime()));
  const isUnverified = !!user.verifiedEmail && user.verifiedEmail !== IVerificationState.Verified;

  const renderField = (field: Exclude<keyof ProfileForm, "img">, input: TextInputProps) => (
    <TitledTextInput
      {...input}
      title={t(`users-list::headers.${field}`)}
      value={form[field] ?? user[field] ?? ""}
      errorText={errors[field]}
      onChangeText={(value) => onChange(field, value)}
    />
  );

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView withLargeDeviceWrapper={isLargeDevice(width)} refreshControl={<AsyncRefreshControl />}>
        <LargeDeviceWrapper>
          <RoundPictureInput
            type="USER"
            size={128}
            src={form.img ?? user.img}
            readonly={!!user.blockingEditMessage}
            onChange={({ resizableUrl }) => resizableUrl && onChange("img", resizableUrl)}
            onUploadingChange={onUploadingChange}
          />
          {user.blockingEditMessage ? (
            <View style={styles.notice}>
              <ThemedText color="textDefault" size="Normal">
                {user.blockingEditMessage}
              </ThemedText>
            </View>
          ) : (
            <PaddedContainer>
              {renderField("firstName", {
                placeholder: t("users-profile::placeholders.firstNameRequired"),
                textContentType: "givenName",
              })}
              {renderField("lastName", {
                placeholder: t("users-list::headers.lastName"),
                textContentType: "familyName",
              })}
              {renderField("phoneNumber", {
                placeholder: t("users-profile::placeholders.mobileNumberRequired"),
                textContentType: "telephoneNumber",
                keyboardType: ZLKeyboardTypes.PhoneNumber,
              })}
              {renderField("email", {
                placeholder: t("users-profile::placeholders.emailRequired"),
                textContentType: "emailAddress",
                keyboardType: ZLKeyboardTypes.EmailAddress,
                autoCapitalize: "none",
                autoCorrect: false,
                editable: user.authType !== IAuthTypes.Saml,
              })}
              {isUnverified && !errors.email && <VerificationWarning userId={user.id} />}
              <Spacer />
              <ThemedText color="textSupporting" size="Small" textAlign="center">
                {t("users-profile::lastVisit")}: {lastVisit}
              </ThemedText>
              <Spacer />
            </PaddedContainer>
          )}
        </LargeDeviceWrapper>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    borderTopWidth: borderWidth,
    borderBottomWidth: borderWidth,
    borderColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
});
