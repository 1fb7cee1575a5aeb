import { addDays } from "date-fns";
import { APP_NAME } from "#/config/constants";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IInviteLinkType } from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { useCreateInviteLinkMutation } from "#/people/shared/invite/useCreateInviteLinkMutation";
import { share } from "#/platform/links/share";
import { isScreenCovered } from "#/platform/navigation/navigation";

/** In days. */
const INVITE_LINK_EXPIRY_INTERVAL = 30;

/**
 * Returns a function that creates an invite link to a work order or, without one, to the organization. It resolves to
 * the address. After a failure, which it shows, it resolves to undefined.
 */
export function useCreateLink(event = "InviteLink::Create") {
  const createInviteLink = useCreateInviteLinkMutation();

  return async (workOrderId?: number): Promise<string | undefined> => {
    const type = workOrderId ? IInviteLinkType.WorkOrderInviteLink : IInviteLinkType.OrganizationInviteLink;
    const expiresAt = addDays(new Date(), INVITE_LINK_EXPIRY_INTERVAL).toISOString();
    Analytics.trackMutation(event, { type, expiry: INVITE_LINK_EXPIRY_INTERVAL });
    const pending = createInviteLink({ variables: { input: { type, expiresAt, workOrderId } } });
    const run = await runSingleMutation(pending, {
      requires: "inviteLink",
    });
    return run.success ? (run.data.inviteLink?.url ?? undefined) : undefined;
  };
}

/** Opens the system's share sheet, unless the person has left the screen while the link was being created. */
export function shareLink(componentId: string, tag: string, url: string): void {
  if (isScreenCovered(componentId)) return;
  Analytics.trackEvent(`${tag}::ShareLink`);
  const subject = i18n.t("inviteLinkToJoinZelmorant", { appName: APP_NAME });
  share({ message: url, url, subject }).catch((error) =>
    showErrorAlert(logErrorAndGetMessage(error, `${tag}::ShareLink`)),
  );
}
