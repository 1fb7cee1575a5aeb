import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { IOrganizationRole } from "#/data/schema.generated";
import type { InviteFormUser } from "#/data/store/inviteForm";
import { useTexts } from "#/i18n/entityLabels";
import { splitFullName } from "#/i18n/names";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { useInvitees } from "#/people/shared/invite/useInvitees";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { Spacer } from "#/ui/containers/Spacer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const TEXTS = "onboarding::onboardingInvite";

const toInvitee = (name: string, phoneNumber: string): InviteFormUser => ({
  id: `input:${Date.now()}`,
  ...splitFullName(name),
  phoneNumber,
  email: "",
  img: null,
  role: IOrganizationRole.Member,
});

/** Adds one person to the list. The service checks the phone number when the list is sent. */
export function InviteFlowAddContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const { onUpsertUser } = useInvitees();
  const { skip } = useFinishOnboarding("Onboarding::InviteFlowAddContainer");
  const { submit } = useSubmission();
  const phoneInput = useRef<TextInput>(null);
  const isAdded = useRef(false);
  const [name, setName] = useState("");
  const [phoneNumber, setPhoneNumber] = useState("");
  const [showsErrors, setShowsErrors] = useState(false);
  useNavigationButtonPress(() => void submit(skip), componentId, "SkipOnboarding");

  function add() {
    if (!name.trim() || !phoneNumber.trim()) return setShowsErrors(true);
    // The screen still accepts taps while it slides away.
    if (isAdded.current) return;
    isAdded.current = true;
    onUpsertUser(toInvitee(name, phoneNumber));
    void navigation.pop(componentId);
  }

  return (
    <OnboardingPage
      title={t(`${TEXTS}.addTeamMember`, labels)}
      footer={<NextBar percentageComplete={85} onPress={add} />}
    >
      <FloatingLabelTextInput
        placeholder={t(`${TEXTS}.fullNameRequired`)}
        value={name}
        errorText={showsErrors && !name.trim() ? t("errors.name") : undefined}
        autoCapitalize="words"
        returnKeyType="next"
        onChangeText={setName}
        onSubmitEditing={() => phoneInput.current?.focus()}
      />
      <Spacer />
      <FloatingLabelTextInput
        inputRef={phoneInput}
        placeholder={t(`${TEXTS}.mobilePhoneRequired`)}
        value={phoneNumber}
        errorText={showsErrors && !phoneNumber.trim() ? t("errors.phone") : undefined}
        keyboardType="phone-pad"
        returnKeyType="done"
        onChangeText={setPhoneNumber}
        onSubmitEditing={add}
      />
    </OnboardingPage>
  );
}
