import { removeInviteLinkData } from "#/data/storage/appValues";
import { useTranslation } from "#/i18n/i18n";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot } from "#/layouts/roots";
import { SupportChat } from "#/outside/SupportChat";
import { useButtonPress } from "#/platform/navigation/useButtonPress";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

/** The support in the top bar also lets people out of an invitation that they followed by mistake. */
export function useInvitationSupportButton(componentId: string, isInvited: boolean): void {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();

  useButtonPress(componentId, (buttonId) => {
    if (buttonId !== "ContactSupport") return;
    if (!isInvited) {
      void SupportChat.contactSupport();
      return;
    }
    const options = [
      t("actions.contactZelmorant"),
      t("onboarding::actions.ignoreInviteLink"),
      t("actions.cancel"),
    ];
    showActionSheetWithOptions({ options, cancelButtonIndex: 2 }, (chosen) => {
      if (chosen === 0) void SupportChat.contactSupport();
      if (chosen === 1) void ignoreInvitation();
    });
  });
}

async function ignoreInvitation(): Promise<void> {
  await removeInviteLinkData();
  await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
}
