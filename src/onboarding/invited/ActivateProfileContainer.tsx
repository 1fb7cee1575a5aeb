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

/** Asks an invited person for the e-mail address or phone number that is missing in their account. */
export function ActivateProfileContainer({ componentId }: ComponentProps) {
  const submission = useSubmission();
  const goOn = () => navigation.push(componentId, getOnboardingProfileImage());
  useNavigationButtonPress(() => void submission.submit(goOn), componentId, "Skip");

  return (
    <WithFreshUser componentId={componentId}>
      {(me) => <ActivateProfile {...submission} componentId={componentId} me={me} onNext={goOn} />}
    </WithFreshUser>
  );
}

interface Props extends ComponentProps, Pick<ReturnType<typeof useSubmission>, "submitting" | "submit"> {
  me: IAuthUserProviderUserFragment;
  onNext: () => Promise<void>;
}

function ActivateProfile({ componentId, me, submitting, submit, onNext }: Props) {
  const credential = useCredential(
    me.phoneNumber
      ? { type: CredentialType.EMAIL, credential: me.email ?? undefined }
      : { type: CredentialType.PHONE },
  );
  const editUser = useEditUserMutation();
  const [wasChecked, setChecked] = useState(false);
  const field = credential.type === CredentialType.EMAIL ? "email" : "phoneNumber";

  async function save() {
    Keyboard.dismiss();
    setChecked(true);
    if (!credential.check()) return;
    const input = { userId: me.id, user: { [field]: credential.fullCredential } };
    await runSingleMutation(editUser({ variables: { input } }), {
      onSuccess: onNext,
      onError(failure) {
        const fieldError = failure.refusal?.errors?.find(({ fieldPath }) => fieldPath === field)?.error;
        if (!fieldError) return showMutationFailure(failure);
        credential.setErrorText(fieldError);
        showErrorAlert(failure.errors.filter((error) => error !== fieldError));
      },
    });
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
          percentageComplete={70}
          showTerms
          submitting={submitting}
          onSubmit={() => void submit(save)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
