import { accountSettings } from "#/translations/en/account-settings";
import { activityStream } from "#/translations/en/activity-stream";
import { assets } from "#/translations/en/assets";
import { assigneesPicker } from "#/translations/en/assignees-picker";
import { attachments } from "#/translations/en/attachments";
import { auth } from "#/translations/en/auth";
import { categories } from "#/translations/en/categories";
import { common } from "#/translations/en/common";
import { conversations } from "#/translations/en/conversations";
import { currencies } from "#/translations/en/currencies";
import { dates } from "#/translations/en/dates";
import { exportData } from "#/translations/en/export-data";
import { goToDesktop } from "#/translations/en/goToDesktop";
import { locations } from "#/translations/en/locations";
import { locationsDetails } from "#/translations/en/locations-details";
import { locationsForm } from "#/translations/en/locations-form";
import { locationsList } from "#/translations/en/locations-list";
import { meters } from "#/translations/en/meters";
import { offline } from "#/translations/en/offline";
import { offlineSettings } from "#/translations/en/offline-settings";
import { offlineSyncing } from "#/translations/en/offline-syncing";
import { onboarding } from "#/translations/en/onboarding";
import { organizationSettings } from "#/translations/en/organization-settings";
import { overview } from "#/translations/en/overview";
import { parts } from "#/translations/en/parts";
import { partsDetails } from "#/translations/en/parts-details";
import { partsForm } from "#/translations/en/parts-form";
import { partsList } from "#/translations/en/parts-list";
import { partsTypes } from "#/translations/en/parts-types";
import { permissions } from "#/translations/en/permissions";
import { procedures } from "#/translations/en/procedures";
import { proceduresDetails } from "#/translations/en/procedures-details";
import { proceduresForm } from "#/translations/en/procedures-form";
import { proceduresList } from "#/translations/en/procedures-list";
import { subEntities } from "#/translations/en/sub-entities";
import { teams } from "#/translations/en/teams";
import { teamsDetails } from "#/translations/en/teams-details";
import { teamsForm } from "#/translations/en/teams-form";
import { teamsList } from "#/translations/en/teams-list";
import { usersList } from "#/translations/en/users-list";
import { usersProfile } from "#/translations/en/users-profile";
import { tipsAndNews } from "#/translations/en/tipsAndNews";
import { vendors } from "#/translations/en/vendors";
import { vendorsContacts } from "#/translations/en/vendors-contacts";
import { vendorsForm } from "#/translations/en/vendors-form";
import { vendorsList } from "#/translations/en/vendors-list";
import { workOrders } from "#/translations/en/workOrders";
import { workOrdersDetails } from "#/translations/en/work-orders-details";
import { workOrdersExpenditures } from "#/translations/en/work-orders-expenditures";
import { workOrdersForm } from "#/translations/en/work-orders-form";
import { workOrdersList } from "#/translations/en/work-orders-list";
import { workOrdersListFilters } from "#/translations/en/work-orders-list-filters";
import { workOrdersParts } from "#/translations/en/work-orders-parts";
import { workOrdersTime } from "#/translations/en/work-orders-time";
import { workRequests } from "#/translations/en/work-requests";
import { workRequestsDetails } from "#/translations/en/work-requests-details";
import { workRequestsList } from "#/translations/en/work-requests-list";
import { workRequestsForm } from "#/translations/en/work-requests-form";
import { workstationMode } from "#/translations/en/workstationMode";

/** What people read from the second screen on. */
export const enLater = {
  onboarding,
  "account-settings": accountSettings,
  "activity-stream": activityStream,
  assets,
  "assignees-picker": assigneesPicker,
  attachments,
  auth,
  categories,
  common,
  conversations,
  currencies,
  dates,
  "export-data": exportData,
  goToDesktop,
  locations,
  "locations-details": locationsDetails,
  "locations-form": locationsForm,
  "locations-list": locationsList,
  meters,
  offline,
  "offline-settings": offlineSettings,
  "offline-syncing": offlineSyncing,
  "organization-settings": organizationSettings,
  overview,
  parts,
  "parts-details": partsDetails,
  "parts-form": partsForm,
  "parts-list": partsList,
  "parts-types": partsTypes,
  permissions,
  procedures,
  "procedures-details": proceduresDetails,
  "procedures-form": proceduresForm,
  "procedures-list": proceduresList,
  "sub-entities": subEntities,
  teams,
  "teams-details": teamsDetails,
  "teams-form": teamsForm,
  "teams-list": teamsList,
  "users-list": usersList,
  "users-profile": usersProfile,
  tipsAndNews,
  vendors,
  "vendors-contacts": vendorsContacts,
  "vendors-form": vendorsForm,
  "vendors-list": vendorsList,
  workOrders,
  "work-orders-details": workOrdersDetails,
  "work-orders-expenditures": workOrdersExpenditures,
  "work-orders-form": workOrdersForm,
  "work-orders-list": workOrdersList,
  "work-orders-list-filters": workOrdersListFilters,
  "work-orders-parts": workOrdersParts,
  "work-orders-time": workOrdersTime,
  "work-requests": workRequests,
  "work-requests-details": workRequestsDetails,
  "work-requests-list": workRequestsList,
  "work-requests-form": workRequestsForm,
  workstationMode,
};
