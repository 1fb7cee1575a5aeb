/*
 * Builds the handlers with which a screen creates, deactivates and shares the organization's
 * invite links. Creating and deactivating both go through one `submit`, so `submitting` stands for
 * either of them; sharing bypasses it. Every request and every analytics event carries the same
 * link `type`.
 */
import { addDays } from "date-fns/addDays";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IInviteLinkType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { ArchiveInviteLinkDocument } from "#/people/shared/invite/link/ArchiveInviteLink.generated";
import type { NewLink } from "#/people/shared/invite/link/NewLinkFields";
import { useCreateInviteLinkMutation } from "#/people/shared/invite/useCreateInviteLinkMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { share } from "#/platform/links/share";
import { useSubmission } from "#/ui/hooks/useSubmission";

const TAG = "InviteLinkModalContainer";
const type = IInviteLinkType.OrganizationInviteLink;

/**
 * Both mutations send these along with their own variables, so they ask about the same kind of
 * link.
 */
export const filters = { type };

export function useInviteLinkActions() {
  const { t } = useTranslation();
  const createInviteLink = useCreateInviteLinkMutation();
  const [archiveInviteLink] = useZLMutation(ArchiveInviteLinkDocument);
  const { submitting, submit } = useSubmission();

  function create({ days, role }: NewLink) {
    Analytics.trackMutation("InviteLink::Create", { type, expiry: String(days ?? "never") });
    // Without `days` the field stays undefined and the link gets no expiry date. With 7 days, a
    // link made on 1 March at 10:00 gets 8 March at 10:00 local time, written in UTC.
    const expiresAt = days ? addDays(new Date(), days).toISOString() : undefined;
    const pending = createInviteLink({ variables: { input: { type, expiresAt, role }, filters } });
    return runSingleMutation(pending);
  }

  function deactivate(inviteLinkId: number, onSuccess: () => void) {
    Analytics.trackMutation("InviteLink::Deactivate", { type });
    const pending = archiveInviteLink({ variables: { inviteLinkId, archive: true, filters } });
    return runSingleMutation(pending, { onSuccess });
  }

  return {
    submitting,
    onCreate: (link: NewLink) => void submit(() => create(link)),
    // Nothing is sent until the destructive button is pressed: "Cancel" has no handler.
    // `onSuccess` is handed down to the mutation run.
    onDeactivate: (id: number, onSuccess: () => void) =>
      showAlert(t("titles.confirm"), t("users-list::inviteDeactivateConfirm"), [
        { text: t("actions.cancel"), style: "cancel" },
        {
          text: t("users-list::actions.deactivate"),
          style: "destructive",
          onPress: () => void submit(() => deactivate(id, onSuccess)),
        },
      ]),
    // Since this runs outside `submit`, it handles its own rejection: the error is logged under
    // the tag and its message is shown.
    onShare(url: string) {
      Analytics.trackEvent("InviteLink::Share", { type });
      share({ message: url, url, subject: t("users-list::inviteLinkSubject") }).catch((error) =>
        showErrorAlert(logErrorAndGetMessage(error, `${TAG}::ShareLink`)),
      );
    },
  };
}
