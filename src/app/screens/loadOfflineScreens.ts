import { screens } from "#/app/screens/screens";

/** What can be opened in offline mode, if only to say that it needs a connection. */
const NAMES = [
  "modals.gotodesktop",
  "modals.imageannotator",
  "modals.imageviewer",
  "modals.signatureblock",
  "screens.assets",
  "screens.conversations",
  "screens.details.assets",
  "screens.details.assignees",
  "screens.details.fileattachments",
  "screens.details.vendors",
  "screens.formtemplates",
  "screens.meters",
  "screens.offline.settings",
  "screens.offline.syncing",
  "screens.organization.settings",
  "screens.overview",
  "screens.parts",
  "screens.profile.settings",
  "screens.radiooptions.picker",
  "screens.settings",
  "screens.vendors",
  "screens.workorder.details",
  "screens.workorder.details.parts",
  "screens.workorder.moreinfo",
  "screens.workorder.procedure",
  "screens.workorder.tags",
  "screens.workrequests",
  "topbar.settings",
] as const;

/** In a browser no code can be fetched once the connection is gone. */
export async function loadOfflineScreens(): Promise<void> {
  const parts = [
    ...NAMES.map((name) => screens[name].preload),
    () => import("#/offline/shared/WorkOrderListOfflineCacheContainer"),
    () => import("#/offline/wentOnline"),
    () => import("#/ui/sheets/ActionSheet"),
    () => import("#/workorders/details/procedure/recordUnsavedAnswers"),
    () => import("#/workorders/list/calendar/WorkOrderCalendarContainer"),
    // The last one: journeys wait for it.
    () => import("#/ui/attachments/editor/PhotoEditor"),
  ];
  // One after the other: what the person opens meanwhile would have to wait for some hundred files.
  for (const load of parts) await load();
}
