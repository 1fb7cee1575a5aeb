/*
 * Answers the fields of an organization, mostly by reshaping its row for clients. The query gives
 * the row to members only; fields that depend on the person, such as role, rights and read
 * markers, look up the caller's membership again. Modules are described from two sources: the
 * row's list of hidden modules and the settings that isOn reads.
 */
import { membershipOf } from "../Context";
import type { OrganizationRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { defaultLabels } from "../rules/labels";
import { rightsOf } from "../rules/rights";
import { CHECKED, isOn, settings } from "../rules/settings";

/**
 * Modules are shown unless listed, so a row without hiddenModules shows everything.
 */
const flag = ({ hiddenModules }: OrganizationRow, name: string) => ({
  state: hiddenModules?.includes(name) ? "HIDE" : "SHOW",
});

/**
 * Formats zero only to pick the currency part out of the pieces; USD gives the dollar sign. The
 * code must be well formed, since Intl.NumberFormat throws a RangeError for anything but three
 * letters.
 */
const currencySymbol = (currency: string) =>
  new Intl.NumberFormat("en", { style: "currency", currency, currencyDisplay: "narrowSymbol" })
    .formatToParts(0)
    .find(({ type }) => type === "currency")?.value;

export const organizationResolvers: Resolvers = {
  Query: fields<unknown>({
    // People who aren't members get null, the same answer for an organization that exists and one
    // that doesn't matter to them.
    organization: (_, { id }: { id: number }, { db, userId }) =>
      membershipOf(db, userId, id) ? db.organizations.get(id) : null,
  }),

  Organization: fields<OrganizationRow>({
    img: ({ img }, _, context) => context.url(img || "/static/organization.png"),
    role: ({ id }, _, { db, userId }) => membershipOf(db, userId, id)?.role,
    usersCount: ({ id }, _, { db }) => db.memberships.of(id).length,
    onboardingExperiments: () => [],
    districts: () => [],
    demoMode: ({ demoMode }) => ({ enabled: demoMode }),
    localizationInformation: ({ currency, dateFormatLocale, locale, timeZone }) => ({
      currency: { currency, currencySymbol: currencySymbol(currency) },
      dateFormatLocale,
      locale,
      timeZone,
    }),
    experimental: ({ experimentals }, { feature }: { feature: string }) => experimentals.includes(feature),
    // Where a module has both state and enabled, the two are independent: one whose setting is on
    // can still be hidden by hiddenModules.
    flags: (organization, _, { db, userId }) => ({
      barcodeModuleEnabled: isOn(organization, "BARCODE_MODULE_ENABLED"),
      correctiveActionsModule: flag(organization, "correctiveActionsModule"),
      flagFailFilteringEnabled: true,
      // The More tab asks this flag alone whether to offer the library.
      formTemplates: rightsOf(membershipOf(db, userId, organization.id)).procedureTemplates.view
        ? flag(organization, "formTemplates")
        : { state: "HIDE" },
      meterModule: {
        ...flag(organization, "meterModule"),
        enabled: isOn(organization, "METER_MODULE_ENABLED"),
      },
      offlineMode: flag(organization, "offlineMode"),
      partsInventoryModule: {
        ...flag(organization, "partsInventoryModule"),
        enabled: isOn(organization, "PARTS_INVENTORY_MODULE_ENABLED"),
      },
      partsRestockWithCost: false,
      reportingDashboard: flag(organization, "reportingDashboard"),
      subAssetLocation: flag(organization, "subAssetLocation"),
      vendorModuleEnabled: isOn(organization, "VENDOR_MODULE_ENABLED"),
      workOrderExpenditureModule: {
        ...flag(organization, "workOrderExpenditureModule"),
        enabled: isOn(organization, "WORK_ORDER_EXPENDITURE_ENABLED"),
      },
      workOrderTimeModule: {
        ...flag(organization, "workOrderTimeModule"),
        enabled: isOn(organization, "WORK_ORDER_TIME_ENABLED"),
      },
      workstationModeModuleEnabled: isOn(organization, "WORKSTATION_MODULE"),
    }),
    permissions: ({ id }, _, { db, userId }) => rightsOf(membershipOf(db, userId, id)),
    // The organization's own labels are spread last, so they replace defaults with the same key
    // and the other defaults remain.
    labels: ({ labels }) => ({ ...defaultLabels, ...labels }),
    titlePlaceholders: ({ placeholders }) => placeholders,
    requiredFields: ({ requiredFields }) => ({ workOrder: requiredFields }),
    workOrderPriorityLabels: ({ priorityLabels }) => priorityLabels,
    readMarkers: ({ id }, _, { db, userId }) => ({
      workOrderDoneReadAt: membershipOf(db, userId, id)?.doneReadAt,
    }),
    // Compares with null instead of testing for truth, so an industry with the id 0 would still be
    // answered.
    industry: ({ industryId }) => (industryId === null ? null : { id: industryId }),
    barcodeGenerationOptions: (organization) => ({
      autoGenerate: isOn(organization, "BARCODE_GENERATION_OPTIONS"),
    }),
    // Goes through the known settings and not the stored ones, so a setting that the organization
    // has never saved is listed too. The value is CHECKED or an empty text.
    settings: (organization) =>
      settings.map(({ id, label, description }) => ({
        id,
        label,
        description: { text: description, tokens2: [{ __typename: "TextToken", value: description }] },
        type: "CHECK",
        value: isOn(organization, id) ? CHECKED : "",
        choices: [],
      })),
  }),
};
