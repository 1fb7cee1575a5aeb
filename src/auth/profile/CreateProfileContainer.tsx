import { useState } from "react";
import { Keyboard } from "react-native";
import { CompleteProfileForm } from "#/auth/shared/CompleteProfileForm";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { openRootAfterSignIn, openRootAfterSignUp } from "#/auth/shared/session/openRootAfterSignIn";
import { useCredential } from "#/auth/shared/useCredential";
import { useInviteLinkData } from "#/auth/shared/useInviteLinkData";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import { signUp } from "#/auth/signUp/signUp";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IOnboardingStep } from "#/data/schema.generated";
import { i18n, useTranslation } from "#/i18n/i18n";
import { splitFullName } from "#/i18n/names";
import { tryToPrettyPhoneNumber } from "#/i18n/phoneNumbers";
import { getAnonOnboardingSuccessOverlay, getOnboardingMethodsWhiteList } from "#/layouts/onboarding";
import { CredentialType } from "#/layouts/props/auth";
import type { PropsOf } from "#/layouts/screens";
import { playOverlay } from "#/onboarding/shared/playOverlay";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

type Props = PropsOf<"auth.profile.create">;

/** Creates the account. After a verified phone number it asks for the e-mail address too, and the other way round. */
export function CreateProfileContainer({
  componentId,
  credential: verified,
  verifiedCredentials,
  type,
  tempUser,
}: Props) {
  const { t } = useTranslation();
  const credential = useCredential({
    type: type === "PHONE_NUMBER" ? CredentialType.EMAIL : CredentialType.PHONE,
  });
  const [name, setName] = useState("");
  const [nameError, setNameError] = useState("");
  const inviteLinkData = useInviteLinkData();
  // Whoever came to sign in has typed no name yet.
  const isInvited = !!inviteLinkData && !!tempUser;
  const { submitting, submit } = useSubmission();
  const hasLeft = useHasLeft();
  useContactSupportButton(componentId);

  function check(): boolean {
    const isNameMissing = !tempUser && !name.trim();
    setNameError(isNameMissing ? t("errors.name") : "");
    // Optional with an invitation: the organization knows how to reach the person.
    return (!!inviteLinkData || credential.check()) && !isNameMissing;
  }

  async function createProfile() {
    Keyboard.dismiss();
    if (!check()) return;
    const entered = credential.credential.trim() ? credential.fullCredential : "";
    const isPhone = credential.type === CredentialType.PHONE;
    try {
      const request = {
        ...(tempUser ?? splitFullName(name)),
        email: isPhone ? "" : entered,
        phoneNumber: isPhone ? entered : "",
        onboardingMethodWhitelist: getOnboardingMethodsWhiteList(),
        verifiedCredentials,
      };
      const answer = await signUp(request, { isInvited });
      if (hasLeft()) return;
      if (answer.step === IOnboardingStep.CreateOrganizationFlow) await showWelcome(answer.user.firstName);
      await completeSignIn(answer);
      await (isInvited ? openRootAfterSignUp(answer) : openRootAfterSignIn(answer));
    } catch (error) {
      showErrorAlert(logErrorAndGetMessage(error, "Auth::CreateProfileContainer::Submit"));
    }
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <CompleteProfileForm
          componentId={componentId}
          credential={credential}
          inputRef={inputRef}
          subtitle={
            tempUser
              ? isInvited && t("onboarding::onboardingProfile.completeProfile.subtitle")
              : // A member with a new number would found an organization.
                t("onboarding::onboardingProfile.completeProfile.noAccount", {
                  credential: tryToPrettyPhoneNumber(verified) ?? verified,
                })
          }
          name={
            tempUser
              ? undefined
              : {
                  value: name,
                  errorText: nameError,
                  onChange(changed) {
                    setNameError("");
                    setName(changed);
                  },
                }
          }
          submitting={submitting}
          onSubmit={() => void submit(createProfile)}
        />
      )}
    </AutoFocusInputProvider>
  );
}

/** Plays the greeting for a new person; resolves when it is over. */
function showWelcome(firstName: string | null | undefined): Promise<void> {
  const greeting = i18n.t("onboarding::titles.niceToSeeYouUser", { user: firstName ?? "" });
  const title = `${greeting}\n${i18n.t("onboarding::titles.welcomeToZelmorant")}`;
  return playOverlay("showWelcome", (onDone) => getAnonOnboardingSuccessOverlay({ title, onDone }));
}
