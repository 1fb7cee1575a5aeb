import { useLocalSettingsState } from "#/data/store/localSettings";
import { setSettingsTabBadgeNumber } from "#/layouts/badges";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";

/**
 * Gives the action of the invite button, or undefined for those who may not invite. Its first use removes the badge by
 * which the More tab draws attention to the button.
 */
export function useInviteMembers(componentId: string): (() => void) | undefined {
  const { isRequester } = useAuthUserRole();
  const { users } = useOrganizationPermissions();
  const { settings, updateSettings } = useLocalSettingsState();
  const goToInvite = useGoToInvite(componentId);
  if (isRequester || !users?.invite) return undefined;

  return () => {
    goToInvite();
    if (!settings.showMoreTabInviteEmphasis) return;
    updateSettings({ showMoreTabInviteEmphasis: false });
    setSettingsTabBadgeNumber("InviteEmphasis", 0);
  };
}
