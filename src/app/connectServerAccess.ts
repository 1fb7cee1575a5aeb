import { checkMaintenanceMode } from "#/app/gates/maintenance";
import { safeRenewToken } from "#/auth/identity/identitySession";
import { logout } from "#/auth/shared/logout";
import { stopWorkstationModeAndReroot } from "#/auth/workstation/workstationModeHelpers";
import { setAppActions } from "#/data/appActions";
import { IOrganizationRole } from "#/data/schema.generated";
import { getCurrentLocale } from "#/i18n/i18n";
import { detectedLocales } from "#/i18n/locales";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { getCurrentRootRole } from "#/layouts/roots";
import { Colors } from "#/ui/theme/Colors";

/** Gives the rooms that talk to the service what they need of the rooms below them. */
export function connectServerAccess(): void {
  setAppActions({
    checkMaintenanceMode,
    safeRenewToken,
    logout,
    stopWorkstationModeAndReroot,
    getCurrentLocale,
    getDetectedLocales: () => detectedLocales,
    showUnreadBadges(unreads, { hasPendingRequests, isWorkstationMode }) {
      if (getCurrentRootRole() === IOrganizationRole.Requester)
        setBottomTabBadgeNumber("screens.workrequests", unreads.unreadWorkRequestsCount);
      else if (hasPendingRequests)
        setBottomTabBadgeNumber(
          "screens.workorders",
          unreads.unreadWorkOrdersCount + unreads.pendingWorkRequestCount + unreads.unreadDoneWorkOrdersCount,
        );
      setBottomTabBadgeNumber("screens.conversations", unreads.unreadConversationsCount);
      if (isWorkstationMode) setBottomTabBadgeNumber("screens.settings", "WS", Colors.success);
      else setSettingsTabBadgeNumber("OrgUnreads", unreads.otherOrgsUnreadCount);
    },
  });
}
