import { useState } from "react";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { type MutationFailure, runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { IMutationError } from "#/data/schema.generated";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import { getHomeCountryCode, tryCompletePhoneNumber } from "#/i18n/phoneNumbers";
import type { PropsOf } from "#/layouts/screens";
import { ProfileEditQueryDocument } from "#/people/profile/edit/ProfileEditQuery.generated";
import { ProfileEditView, type ProfileForm } from "#/people/profile/edit/ProfileEditView";
import { useEditUserMutation } from "#/people/shared/useEditUserMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const FIELDS_WITH_ERRORS = ["firstName", "phoneNumber", "email"] as const;

export function ProfileEditScreen({ componentId, userId }: PropsOf<"screens.profile.edit">) {
  const { t } = useTranslation();
  const { data, ...request } = useZLQuery(ProfileEditQueryDocument, { variables: { id: userId } });
  const editUser = useEditUserMutation();
  const { saveDraft, ...draft } = useDraft(getOtherForms<ProfileForm>(), `profile-${userId}`);
  /** The service's errors. Each one stays until its field is changed. */
  const [refused, setRefused] = useState<ProfileForm>({});
  const [isUploading, setUploading] = useState(false);
  const hasLeft = useHasLeft();
  const user = data?.user;
  const ownNumber = useAuthUserRole().user?.phoneNumber;
  const { form, onChangeForm, sendMerged } = useMergedDraft<ProfileForm, typeof data>(
    draft,
    { data, ...request },
    (shown) =>
      shown?.user && {
        firstName: shown.user.firstName ?? "",
        lastName: shown.user.lastName ?? "",
        phoneNumber: shown.user.phoneNumber ?? "",
        email: shown.user.email ?? "",
      },
  );

  async function save() {
    const pending = sendMerged((changes) => {
      const { phoneNumber } = changes;
      // As a sign-in sends it: "+44 (0)20…" would never be found again.
      const home = getHomeCountryCode(user?.phoneNumber, ownNumber);
      const stored = phoneNumber && tryCompletePhoneNumber(phoneNumber, home);
      return editUser({
        variables: { input: { user: stored ? { ...changes, phoneNumber: stored } : changes, userId } },
      });
    });
    const saved = await saveDraft(runSingleMutation(pending, { onError: showFailure }));
    if (!saved) return;
    await navigation.close(componentId);
    showAlert(t("users-profile::success"), t("users-profile::edit.accountUpdated"));
  }

  function showFailure(failure: MutationFailure<{ errors?: IMutationError[] | null }>) {
    if (!failure.refusal?.errors?.length) return showMutationFailure(failure);
    const atFields: ProfileForm = {};
    const others: string[] = [];
    for (const { fieldPath, error } of failure.refusal.errors) {
      const field = !hasLeft() && FIELDS_WITH_ERRORS.find((name) => name === fieldPath);
      if (field) atFields[field] = error || defaultError.error;
      else others.push(error || defaultError.error);
    }
    setRefused(atFields);
    showErrorAlert(others);
  }

  const hasName = (form.firstName ?? user?.firstName)?.trim();
  const { getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitProfileUpdate",
    isEdit: true,
    isDisabled: isUploading || Object.keys(form).length === 0,
    errors: { firstName: hasName ? null : t("users-profile::form.firstNameError") },
    onSubmit: save,
  });

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        user && (
          <ProfileEditView
            user={user}
            form={form}
            errors={{ ...refused, firstName: getError("firstName") ?? refused.firstName }}
            onChange={(field, value) => {
              onChangeForm({ [field]: value });
              setRefused((former) => ({ ...former, [field]: undefined }));
            }}
            onUploadingChange={setUploading}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
