import { useState } from "react";
import { hasFormErrors } from "#/data/errors/formErrors";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IOrganizationRole } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import { splitFullName } from "#/i18n/names";
import type { InviteData } from "#/layouts/props/people";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { InviteManuallyForm, type ManualInvite } from "#/people/shared/invite/InviteManuallyForm";
import { useInviteButton } from "#/people/shared/invite/useInviteButton";
import { type Invitations, useSendInvites } from "#/people/shared/invite/useSendInvites";
import { useAddUsersToTeamMutation } from "#/people/teams/data/useAddUsersToTeamMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useSubmission } from "#/ui/hooks/useSubmission";

type Props = PropsOf<"screens.inviteflow.add">;

export function InviteManuallyScreen({ componentId, inviteDataToPass, ...options }: Props) {
  const { t } = useTranslation();
  const sendInvites = useSendInvites(options);
  const addUsersToTeam = useAddUsersToTeamMutation();
  const { canSubmit, submit } = useSubmission({ locksScreen: true });
  // Who was to join a team isn't offered elsewhere, where the invitation would leave the team out.
  const formId = inviteDataToPass ? `invitation-to-team-${inviteDataToPass.team.id}` : "new-invitation";
  const draft = useDraft(getOtherForms<ManualInvite>(), formId, {
    start: inviteDataToPass && { displayName: inviteDataToPass.userName },
  });
  const form: ManualInvite = {
    displayName: "",
    phoneNumberOrEmail: "",
    role: IOrganizationRole.Member,
    ...draft.form,
  };
  const [errors, setErrors] = useState<Partial<Record<keyof ManualInvite, string>>>({});
  const [banner, setBanner] = useState<BannerRecord | null>(inviteDataToPass?.banner ?? null);
  const tellFailure = useTellFailure(setBanner);
  /** Set once the person is invited: if adding them to the team fails, the next try must not invite them again. */
  const [invited, setInvited] = useState<Invitations["users"]>();
  const name = splitFullName(form.displayName);

  function change(changes: Partial<ManualInvite>) {
    draft.onChangeForm(changes);
    if (changes.displayName?.trim()) setErrors({ ...errors, displayName: undefined });
    if (changes.phoneNumberOrEmail?.trim()) setErrors({ ...errors, phoneNumberOrEmail: undefined });
  }

  async function invite() {
    const { phoneNumberOrEmail: contact, role } = form;
    const isEmail = contact.includes("@");
    const person = { ...name, phoneNumber: isEmail ? null : contact, email: isEmail ? contact : null };
    const run = await sendInvites({ users: [{ ...person, img: null, role }] });
    if (!run.success) return tellFailure(run);
    const [refusal] = run.data.errors;
    if (refusal) {
      const phoneNumberOrEmail = refusal.error || defaultError.error;
      return tellFailure({ errorMessage: phoneNumberOrEmail }, () => {
        setBanner(null);
        setErrors({ phoneNumberOrEmail });
      });
    }
    Analytics.trackMutation("user.invite", { userCount: 1, method: "native-manual" });
    setInvited(run.data.users);
    return run.data.users;
  }

  async function addToTeam({ team, userName }: InviteData, users: Invitations["users"]) {
    const input = { teamId: team.id, userIds: users.map(({ id }) => id) };
    const text = t("users-profile::invitedButNotAdded", { firstName: name.firstName, teamName: team.name });
    const run = await runSingleMutation(addUsersToTeam({ variables: { input } }), {
      onSuccess: () => Analytics.trackMutation("team.addMember", { userName, method: "native-manual" }),
      onError: ({ errorMessage }) => tellFailure({ errorMessage: `${text}\n${errorMessage}` }),
    });
    return run.success;
  }

  async function send() {
    setBanner(BannerContainer.makeInfo(t("users-list::sendingInvites")));
    const users = invited ?? (await invite());
    // Whoever is invited, though not in the team yet, leaves no draft.
    if (!users || (inviteDataToPass && !(await addToTeam(inviteDataToPass, users))))
      return { success: !!users };
    await navigation.close(componentId);
    if (options.onInviteSuccess) options.onInviteSuccess(users);
    else showAlert(t("users-profile::success"), t("users-profile::successInvite", name));
    return { success: true };
  }

  function onSubmit() {
    const found = {
      displayName: form.displayName.trim() ? undefined : t("users-profile::provideName"),
      // An address that the service has refused stays an error until it is changed.
      phoneNumberOrEmail: form.phoneNumberOrEmail.trim()
        ? errors.phoneNumberOrEmail
        : t("users-profile::providePhoneEmail"),
    };
    setErrors(found);
    if (!hasFormErrors(found)) void submit(() => draft.sendDraft(send()));
  }
  useInviteButton(componentId, canSubmit, onSubmit);

  return (
    <>
      {/* Above the form, not over it, where it would hide the name. */}
      <BannerContainer.Banner banner={banner} />
      <InviteManuallyForm
        form={form}
        errors={errors}
        isLocked={!!invited}
        onChange={change}
        onSubmit={onSubmit}
      />
    </>
  );
}
