import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { Analytics } from "#/outside/Analytics";
import type { Profile } from "#/people/profile/data/Profile";
import { ResendInviteDocument } from "#/people/profile/data/ResendInvite.generated";
import { useRemoveUserFromOrganizationMutation } from "#/people/shared/useRemoveUserFromOrganizationMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Sends somebody their invitation again, or removes them from the organization. Both ask for confirmation first. */
export function useMembershipActions(componentId: string, profile: Profile, organizationId: number) {
  const { t } = useTranslation();
  const isMe = useAuthUserRole().user?.id === profile.id;
  const resending = useSubmission();
  const removing = useSubmission();
  const [resendInvite] = useZLMutation(ResendInviteDocument);
  const removeUser = useRemoveUserFromOrganizationMutation();
  const words = { user: getFullName(profile) };

  const resend = () =>
    runSingleMutation(resendInvite({ variables: { userId: profile.id } }), {
      onSuccess: () => showAlert(t("users-profile::alerts.invitationResent")),
    });

  function remove() {
    const input = { userId: profile.id, organizationId };
    return runSingleMutation(removeUser({ variables: { input } }), {
      onSuccess({ removedUserId, newDefaultOrganizationId }) {
        if (isMe)
          Analytics.trackMutation("organization.leave", {
            removedUserId,
            newDefaultOrganizationId,
            source: "profile",
          });
        else Analytics.trackMutation("organization.removeUser", input);
        void navigation.closeIfOnTop(componentId);
      },
    });
  }

  const cancel = { text: t("actions.cancel"), style: "cancel" } as const;
  return {
    onResendInvite: () =>
      showAlert(t("titles.confirm"), t("users-profile::alerts.confirmResend", words), [
        cancel,
        { text: t("actions.send"), onPress: () => void resending.submit(resend) },
      ]),
    onRemove: () =>
      showAlert(t("titles.confirm"), t("users-profile::alerts.confirmRemove", words), [
        cancel,
        { text: t("actions.remove"), style: "destructive", onPress: () => void removing.submit(remove) },
      ]),
  };
}
