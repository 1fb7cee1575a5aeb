import { useRef } from "react";
import type { TextInput } from "react-native";
import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { RoleSegmentedControl } from "#/people/shared/invite/RoleSegmentedControl";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ManualInvite {
  displayName: string;
  phoneNumberOrEmail: string;
  role: IOrganizationRole;
}

interface Props {
  form: ManualInvite;
  errors: Partial<Record<keyof ManualInvite, string>>;
  /** Set once the person is invited, while they still have to be added to the team. */
  isLocked: boolean;
  onChange: (changes: Partial<ManualInvite>) => void;
  onSubmit: () => void;
}

export function InviteManuallyForm({ form, errors, isLocked, onChange, onSubmit }: Props) {
  const { t } = useTranslation();
  const { role: currentUserRole } = useAuthUserRole();
  const contactInput = useRef<TextInput>(null);
  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <PaddedContainer>
          <Spacer />
          <FloatingLabelTextInput
            placeholder={t("users-profile::placeholders.fullName")}
            autoCapitalize="words"
            textContentType="name"
            returnKeyType="next"
            editable={!isLocked}
            value={form.displayName}
            errorText={errors.displayName}
            onChangeText={(displayName) => onChange({ displayName })}
            onSubmitEditing={() => contactInput.current?.focus()}
          />
          <Spacer />
          <FloatingLabelTextInput
            inputRef={contactInput}
            placeholder={t("users-profile::placeholders.mobileOrEmail")}
            keyboardType={ZLKeyboardTypes.EmailAddress}
            autoCorrect={false}
            autoCapitalize="none"
            returnKeyType="done"
            editable={!isLocked}
            value={form.phoneNumberOrEmail}
            errorText={errors.phoneNumberOrEmail}
            onChangeText={(phoneNumberOrEmail) => onChange({ phoneNumberOrEmail })}
            onSubmitEditing={onSubmit}
          />
          <Spacer />
          <ThemedText color="textDefault" size="Normal" weight="SemiBold">
            {t("users-profile::actions.selectRole")}
          </ThemedText>
          <Spacer.Small />
          <RoleSegmentedControl
            role={form.role}
            currentUserRole={currentUserRole}
            onRoleChange={(role) => !isLocked && onChange({ role })}
          />
          <Spacer />
        </PaddedContainer>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
