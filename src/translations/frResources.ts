/*
 * Gathers the French texts of the whole app into one object, with one constant imported for each
 * area. Nothing is computed or loaded on demand: the imports run with the module, and the object
 * refers to the same constants. Each area becomes a namespace whose key is the last part of its
 * import path, so the texts from `work-orders-parts` are found under "work-orders-parts". An
 * import alone makes no text available; a new area needs its entry in the object as well.
 */
import { accountSettings } from "#/translations/fr/account-settings";
import { activityStream } from "#/translations/fr/activity-stream";
import { assets } from "#/translations/fr/assets";
import { assigneesPicker } from "#/translations/fr/assignees-picker";
import { attachments } from "#/translations/fr/attachments";
import { auth } from "#/translations/fr/auth";
import { categories } from "#/translations/fr/categories";
import { common } from "#/translations/fr/common";
import { conversations } from "#/translations/fr/conversations";
import { currencies } from "#/translations/fr/currencies";
import { dates } from "#/translations/fr/dates";
import { exportData } from "#/translations/fr/export-data";
import { goToDesktop } from "#/translations/fr/goToDesktop";
import { locations } from "#/translations/fr/locations";
import { locationsDetails } from "#/translations/fr/locations-details";
import { locationsForm } from "#/translations/fr/locations-form";
import { locationsList } from "#/translations/fr/locations-list";
import { meters } from "#/translations/fr/meters";
import { offline } from "#/translations/fr/offline";
import { offlineSettings } from "#/translations/fr/offline-settings";
import { offlineSyncing } from "#/translations/fr/offline-syncing";
import { onboarding } from "#/translations/fr/onboarding";
import { organizationSettings } from "#/translations/fr/organization-settings";
import { overview } from "#/translations/fr/overview";
import { parts } from "#/translations/fr/parts";
import { partsDetails } from "#/translations/fr/parts-details";
import { partsForm } from "#/translations/fr/parts-form";
import { partsList } from "#/translations/fr/parts-list";
import { partsTypes } from "#/translations/fr/parts-types";
import { permissions } from "#/translations/fr/permissions";
import { procedures } from "#/translations/fr/procedures";
import { proceduresDetails } from "#/translations/fr/procedures-details";
import { proceduresForm } from "#/translations/fr/procedures-form";
import { proceduresList } from "#/translations/fr/procedures-list";
import { signIn } from "#/translations/fr/signIn";
import { subEntities } from "#/translations/fr/sub-entities";
import { teams } from "#/translations/fr/teams";
import { teamsDetails } from "#/translations/fr/teams-details";
import { teamsForm } from "#/translations/fr/teams-form";
import { teamsList } from "#/translations/fr/teams-list";
import { tipsAndNews } from "#/translations/fr/tipsAndNews";
import { usersList } from "#/translations/fr/users-list";
import { usersProfile } from "#/translations/fr/users-profile";
import { vendors } from "#/translations/fr/vendors";
import { vendorsContacts } from "#/translations/fr/vendors-contacts";
import { vendorsForm } from "#/translations/fr/vendors-form";
import { vendorsList } from "#/translations/fr/vendors-list";
import { workOrdersDetails } from "#/translations/fr/work-orders-details";
import { workOrdersExpenditures } from "#/translations/fr/work-orders-expenditures";
import { workOrdersForm } from "#/translations/fr/work-orders-form";
import { workOrdersList } from "#/translations/fr/work-orders-list";
import { workOrdersListFilters } from "#/translations/fr/work-orders-list-filters";
import { workOrdersParts } from "#/translations/fr/work-orders-parts";
import { workOrdersTime } from "#/translations/fr/work-orders-time";
import { workRequests } from "#/translations/fr/work-requests";
import { workRequestsDetails } from "#/translations/fr/work-requests-details";
import { workRequestsForm } from "#/translations/fr/work-requests-form";
import { workRequestsList } from "#/translations/fr/work-requests-list";
import { workOrders } from "#/translations/fr/workOrders";
import { workstationMode } from "#/translations/fr/workstationMode";

/**
 * The keys are the names by which texts are looked up, so changing one breaks the lookups that use
 * it. Hyphenated keys are quoted and mapped to a camel-case constant, as "teams-form" is to
 * `teamsForm`. Entries in shorthand, such as `signIn`, take their key from the constant, so
 * renaming that constant here renames the namespace too. The order of entries has no effect on
 * lookup. `as const` keeps the keys and texts as readonly literal types, which lets the compiler
 * check exact keys and read the placeholders out of a text; without it each text would be typed as
 * a plain `string`.
 */
export const frResources = {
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
  onboarding,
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
  signIn,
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
} as const;
