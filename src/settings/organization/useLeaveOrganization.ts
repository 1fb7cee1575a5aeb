import { logout } from "#/auth/shared/session/logout";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { useRemoveUserFromOrganizationMutation } from "#/people/shared/useRemoveUserFromOrganizationMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

const TAG = "OrganizationSettingsContainer";

/** Asks whether the person really means to give up their membership, and not just to sign out. */
export function useLeaveOrganization(): () => void {
  const { t, i18n } = useTranslation();
  const { workOrders } = useEntityLabels();
  const { user, organization } = useAuthUserRole();
  const removeUser = useRemoveUserFromOrganizationMutation();
  const { submit } = useSubmission();

  async function leave() {
    if (!user || !organization) return;
    const input = { userId: user.id, organizationId: organization.id };
    const run = await runSingleMutation(removeUser({ variables: { input } }));
    if (run.success) {
      const { removedUserId, newDefaultOrganizationId } = run.data;
      Analytics.trackMutation("organization.leave", {
        removedUserId,
        newDefaultOrganizationId,
        source: "profileedit",
      });
    }
    // Without an answer, as after a lost connection, the person stays here and can try again.
    if (run.success || run.refusal) await navigation.popToRoot(HOME_TAB_ID.TAB_SETTINGS);
  }

  return () =>
    showAlert(
      t("titles.confirm"),
      t("organization-settings::prompt.leaveOrg", {
        organization: quoteString2(i18n, organization?.name ?? ""),
        workOrders: workOrders.toLowerCase(),
      }),
      [
        { text: t("actions.cancel"), style: "cancel" },
        {
          text: t("organization-settings::actions.logout"),
          style: "destructive",
          onPress: () => void logout(TAG),
        },
        {
          text: t("organization-settings::actions.quit"),
          style: "destructive",
          onPress: () => void submit(leave),
        },
      ],
    );
}
