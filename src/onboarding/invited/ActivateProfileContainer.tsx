import { useState } from "react";
import { Keyboard } from "react-native";
import { CompleteProfileForm } from "#/auth/shared/CompleteProfileForm";
import { useCredential } from "#/auth/shared/useCredential";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { getOnboardingProfileImage } from "#/layouts/onboarding";
import { CredentialType } from "#/layouts/props/auth";
import { WithFreshUser } from "#/onboarding/invited/WithFreshUser";
import { useEditUserMutation } from "#/people/shared/useEditUserMutation";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

/** Asks an invited person for what their account lacks: an e-mail address or a phone number. */
export const ActivateProfileContainer = ({ componentId }: ComponentProps) => (
  <WithFreshUser componentId={componentId}>
    {(me) => <ActivateProfile componentId={componentId} me={me} />}
  </WithFreshUser>
);

function ActivateProfile({ componentId, me }: ComponentProps & { me: IAuthUserProviderUserFragment }) {
  const credential = useCredential(
    me.phoneNumber
      ? { type: CredentialType.EMAIL, credential: me.email ?? undefined }
      : { type: CredentialType.PHONE },
  );
  const editUser = useEditUserMutation();
  const { submitting, submit } = useSubmission();
  const [wasChecked, setChecked] = useState(false);
  const field = credential.type === CredentialType.EMAIL ? "email" : "phoneNumber";

  const goOn = () => navigation.push(componentId, getOnboardingProfileImage());
  useNavigationButtonPress(() => void submit(goOn), componentId, "Skip");

  async function save() {
    Keyboard.dismiss();
    setChecked(true);
    if (!credential.check()) return;
    const input = { userId: me.id, user: { [field]: credential.fullCredential } };
    const run = await runSingleMutation(
      "Onboarding::ActivateProfileContainer",
      "Submit",
      editUser({ variables: { input } }),
    );
    if (run.success) return goOn();

    const fieldError = run.refusal?.errors?.find(({ fieldPath }) => fieldPath === field)?.error;
    if (!fieldError) return showMutationFailure(run);
    credential.setErrorText(fieldError);
    showErrorAlert(run.errors.filter((error) => error !== fieldError));
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <CompleteProfileForm
          componentId={componentId}
          credential={{
            ...credential,
            errorText: credential.errorText || (wasChecked ? credential.getErrorText() : ""),
          }}
          inputRef={inputRef}
          isOptional={false}
          percentageComplete={70}
          showTerms
          submitting={submitting}
          onSubmit={() => void submit(save)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
