/*
 * Gathers the Spanish text modules into one object that a translation library can load as the
 * resources of a single language. Nothing is computed here: the modules are evaluated when this
 * one is imported, and their objects are placed under namespace keys by reference. A lookup then
 * goes from namespace to module object to nested key. Adding a module takes both an import and an
 * entry in the object, since an import alone does not make its text reachable. Interpolation,
 * plural choice and nesting happen later, at lookup, so the strings pass through here with their
 * placeholders intact.
 */
import { accountSettings } from "#/translations/es/account-settings";
import { activityStream } from "#/translations/es/activity-stream";
import { assets } from "#/translations/es/assets";
import { assigneesPicker } from "#/translations/es/assignees-picker";
import { attachments } from "#/translations/es/attachments";
import { auth } from "#/translations/es/auth";
import { categories } from "#/translations/es/categories";
import { common } from "#/translations/es/common";
import { conversations } from "#/translations/es/conversations";
import { currencies } from "#/translations/es/currencies";
import { dates } from "#/translations/es/dates";
import { exportData } from "#/translations/es/export-data";
import { goToDesktop } from "#/translations/es/goToDesktop";
import { locations } from "#/translations/es/locations";
import { locationsDetails } from "#/translations/es/locations-details";
import { locationsForm } from "#/translations/es/locations-form";
import { locationsList } from "#/translations/es/locations-list";
import { meters } from "#/translations/es/meters";
import { offline } from "#/translations/es/offline";
import { offlineSettings } from "#/translations/es/offline-settings";
import { offlineSyncing } from "#/translations/es/offline-syncing";
import { onboarding } from "#/translations/es/onboarding";
import { organizationSettings } from "#/translations/es/organization-settings";
import { overview } from "#/translations/es/overview";
import { parts } from "#/translations/es/parts";
import { partsDetails } from "#/translations/es/parts-details";
import { partsForm } from "#/translations/es/parts-form";
import { partsList } from "#/translations/es/parts-list";
import { partsTypes } from "#/translations/es/parts-types";
import { permissions } from "#/translations/es/permissions";
import { procedures } from "#/translations/es/procedures";
import { proceduresDetails } from "#/translations/es/procedures-details";
import { proceduresForm } from "#/translations/es/procedures-form";
import { proceduresList } from "#/translations/es/procedures-list";
import { signIn } from "#/translations/es/signIn";
import { subEntities } from "#/translations/es/sub-entities";
import { teams } from "#/translations/es/teams";
import { teamsDetails } from "#/translations/es/teams-details";
import { teamsForm } from "#/translations/es/teams-form";
import { teamsList } from "#/translations/es/teams-list";
import { tipsAndNews } from "#/translations/es/tipsAndNews";
import { usersList } from "#/translations/es/users-list";
import { usersProfile } from "#/translations/es/users-profile";
import { vendors } from "#/translations/es/vendors";
import { vendorsContacts } from "#/translations/es/vendors-contacts";
import { vendorsForm } from "#/translations/es/vendors-form";
import { vendorsList } from "#/translations/es/vendors-list";
import { workOrdersDetails } from "#/translations/es/work-orders-details";
import { workOrdersExpenditures } from "#/translations/es/work-orders-expenditures";
import { workOrdersForm } from "#/translations/es/work-orders-form";
import { workOrdersList } from "#/translations/es/work-orders-list";
import { workOrdersListFilters } from "#/translations/es/work-orders-list-filters";
import { workOrdersParts } from "#/translations/es/work-orders-parts";
import { workOrdersTime } from "#/translations/es/work-orders-time";
import { workRequests } from "#/translations/es/work-requests";
import { workRequestsDetails } from "#/translations/es/work-requests-details";
import { workRequestsForm } from "#/translations/es/work-requests-form";
import { workRequestsList } from "#/translations/es/work-requests-list";
import { workOrders } from "#/translations/es/workOrders";
import { workstationMode } from "#/translations/es/workstationMode";

/**
 * The keys are the namespaces used in lookups, so they are a contract with the callers and with
 * $t() references inside the strings. For example,
 * work-orders-expenditures::expenditureTypes.labor selects the entry of that name, then
 * expenditureTypes, then labor, giving "Mano de obra". Hyphenated keys are quoted and mapped to
 * camelCase variables, but shorthand entries such as goToDesktop and workstationMode take the
 * variable name itself, so renaming that variable renames the namespace. Entry order has no effect
 * on lookup. The as const keeps keys and texts as readonly literal types, from which valid key
 * types can be derived.
 */
export const esResources = {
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
