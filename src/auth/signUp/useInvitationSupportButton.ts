import { removeInviteLinkData } from "#/data/storage/appValues";
import { useTranslation } from "#/i18n/i18n";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot } from "#/layouts/roots";
import { SupportChat } from "#/outside/SupportChat";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { useActions } from "#/ui/sheets/useActions";

const contactSupport = () => SupportChat.contactSupport();

/** With an invitation, the support button in the top bar also offers to ignore that invitation. */
export function useInvitationSupportButton(componentId: string, isInvited: boolean): void {
  const { t } = useTranslation();
  const showActions = useActions();

  const offerWayOut = () =>
    showActions([
      { text: t("actions.contactZelmorant"), onPress: contactSupport },
      { text: t("onboarding::actions.ignoreInviteLink"), onPress: () => void ignoreInvitation() },
    ]);
  useNavigationButtonPress(isInvited ? offerWayOut : contactSupport, componentId, "ContactSupport");
}

async function ignoreInvitation(): Promise<void> {
  await removeInviteLinkData();
  await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
}
