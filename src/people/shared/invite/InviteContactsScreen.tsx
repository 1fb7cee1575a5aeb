import { useRef, useState } from "react";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { useInviteButton } from "#/people/shared/invite/useInviteButton";
import { InviteContactsList } from "#/people/shared/invite/InviteContactsList";
import { getRefusedInvitees, toUserInputs } from "#/people/shared/invite/invitees";
import { useInvitees } from "#/people/shared/invite/useInvitees";
import { usePhoneContacts } from "#/people/shared/invite/usePhoneContacts";
import { useSendInvites } from "#/people/shared/invite/useSendInvites";
import { makeInviteSuccessMessage } from "#/people/shared/invite/makeInviteSuccessMessage";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { Banner, type BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export function InviteContactsScreen({ componentId, ...options }: PropsOf<"screens.inviteflow.contacts">) {
  const { t, i18n } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const { contacts, onFetchContacts } = usePhoneContacts();
  const invitees = useInvitees();
  const sendInvites = useSendInvites(options);
  const { canSubmit, submit } = useSubmission({ locksScreen: true });
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);

  // The chosen people are stored. If the app was closed on this screen, those of last time are still there.
  useDidMount(() => {
    invitees.onResetForm();
    return invitees.onResetForm;
  });

  /** While others were refused. The screen below awaits them, also if the person gives the others up. */
  const invited = useRef<{ id: number }[]>([]);
  const isTakenAway = useIsTakenAway();
  useWillUnmount(() => {
    if (invited.current.length > 0 && !isTakenAway()) options.onInviteSuccess?.(invited.current);
  });

  async function send() {
    const sent = invitees.users;
    setBanner(BannerContainer.makeInfo(t("users-list::sendingInvites")));
    const run = await sendInvites({ users: toUserInputs(sent) });
    if (!run.success) return tellFailure(run);

    const { users, errors } = run.data;
    if (users.length > 0)
      Analytics.trackMutation("user.invite", { userCount: sent.length, method: "native-contacts" });
    const all = [...invited.current, ...users];
    invited.current = errors.length > 0 ? all : [];
    if (errors.length > 0) {
      const refused = getRefusedInvitees(sent, errors);
      const reasons = refused.map((person) => `${getFullName(person)} – ${person.errorText}`).join("\n");
      return tellFailure({ errorMessage: reasons }, () => {
        invitees.keepRefused(sent, errors);
        const text = t(users.length > 0 ? "users-list::inviteSomeNotSent" : "users-list::inviteSentNone");
        setBanner(BannerContainer.makeError(text));
      });
    }
    await navigation.close(componentId);
    if (options.onInviteSuccess) options.onInviteSuccess(all);
    else showAlert(t("users-profile::success"), makeInviteSuccessMessage(i18n, all));
  }
  useInviteButton(componentId, canSubmit && invitees.users.length > 0, () => void submit(send));

  return (
    <KeyboardAvoidingWrapper>
      {renderSearchBar()}
      <InviteContactsList
        contacts={contacts}
        invitees={invitees.users}
        query={query}
        onAdd={(invitee) => {
          setBanner(null);
          invitees.onUpsertUser(invitee);
        }}
        onRemove={(id) => {
          setBanner(null);
          invitees.onRemoveUser(id);
        }}
        onRefresh={onFetchContacts}
      />
      {/* Below the list, since its texts refer to the errors "above". */}
      <Banner banner={banner} />
    </KeyboardAvoidingWrapper>
  );
}
