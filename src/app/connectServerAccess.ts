/*
 * Fills the set of actions through which lower code reaches logout, offline handling, restarts and
 * badges without importing them. Most heavy modules are imported inside the actions, while small
 * helpers are passed directly. The actions work only after this function has run.
 */
import { initializeApp } from "#/app/startUp/initializeApp";
import { safeRenewToken } from "#/auth/identity/identitySession";
import { setAppActions } from "#/data/appActions";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IOrganizationRole } from "#/data/schema.generated";
import { getCurrentLocale, i18n } from "#/i18n/i18n";
import { getDetectedLocales } from "#/i18n/locales";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { getCurrentRootRole } from "#/layouts/roots";
import { loadCode } from "#/platform/runtime/loadCode";
import { Colors } from "#/theme/Colors";
import { askWhetherToReplace } from "#/ui/feedback/askWhetherToReplace";

/** Gives the rooms that talk to the service what they need of the rooms below them. */
export function connectServerAccess(): void {
  setAppActions({
    // Fetched when they are first needed: a start without troubles needs none of them.
    checkMaintenanceMode: async () => (await import("#/app/gates/maintenance")).checkMaintenanceMode(),
    // Arguments and result pass through unchanged, so callers use this as they would the function
    // itself.
    logout: async (...args) => (await import("#/auth/shared/session/logout")).logout(...args),
    stopWorkstationModeAndReroot: async () =>
      (await import("#/auth/workstation/workstationModeHelpers")).stopWorkstationModeAndReroot(),
    // Going offline records unsaved answers and ignores the settings; coming back online passes
    // them on.
    offlineModeChanged: async (isOffline, settings) =>
      isOffline
        ? (
            await loadCode(() => import("#/workorders/details/procedure/recordUnsavedAnswers"))
          ).recordUnsavedAnswers()
        : (await loadCode(() => import("#/offline/wentOnline"))).wentOnline(settings),
    loadOfflineScreens: async () => (await import("#/app/screens/loadOfflineScreens")).loadOfflineScreens(),
    // The text is looked up when the alert is shown, so it follows the language of that moment.
    // Any cause but "full" gets the message about unread saved work.
    tellNothingIsSaved: (cause) =>
      showErrorAlert(
        i18n.t(cause === "full" ? "offline-syncing::deviceIsFull" : "offline-syncing::savedWorkIsUnread"),
      ),
    askWhetherToReplace,
    reinitializeApp: () => initializeApp({ skipAndroidRaceConditionCheck: true, reinitializeServices: true }),
    safeRenewToken,
    getCurrentLocale,
    getDetectedLocales,
    // The role decides which tab carries the work badge. For a requester it is the count of unread
    // requests; for others with pending requests it is a sum, so 3 unread orders, 2 pending
    // requests and 1 unread done order show 6.
    showUnreadBadges(unreads, { hasPendingRequests, isWorkstationMode }) {
      if (getCurrentRootRole() === IOrganizationRole.Requester)
        setBottomTabBadgeNumber("screens.workrequests", unreads.unreadWorkRequestsCount);
      else if (hasPendingRequests)
        setBottomTabBadgeNumber(
          "screens.workorders",
          unreads.unreadWorkOrdersCount + unreads.pendingWorkRequestCount + unreads.unreadDoneWorkOrdersCount,
        );
      setBottomTabBadgeNumber("screens.conversations", unreads.unreadConversationsCount);
      // In workstation mode the settings tab shows "WS" in place of the count from other
      // organizations.
      if (isWorkstationMode) setBottomTabBadgeNumber("screens.settings", "WS", Colors.success);
      else setSettingsTabBadgeNumber("OrgUnreads", unreads.otherOrgsUnreadCount);
    },
  });
}
