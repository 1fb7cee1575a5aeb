/**
 * Holds the English wording for organization settings, which `enLater` registers as the
 * `organization-settings` namespace, so i18next finds a text by a path such as
 * `organization-settings::prompt.leaveOrg`. Names in double braces are filled from the values
 * passed with the lookup. The `_plural` suffix belongs to i18next: `countMember` with count 1
 * gives "1 Member", with 5 it takes `countMember_plural` and gives "5 Members", so the two entries
 * must keep the same stem. `as const` keeps the texts as readonly literal types.
 */
export const organizationSettings = {
  actions: {
    logout: "No, I just want to logout",
    quit: "Yes, I want to quit",
    signOutWorkstationMode: "Sign Out of Workstation Mode",
    switchCancel: "Taking too long? Tap here to cancel",
    switchOrganization: "Switch Organization",
    switchingOrganization: "Switching Organization",
    viewSettings: "View Settings",
  },
  barcodeAutoGenerate: {
    description:
      "If this option is checked, barcodes will be auto-generated when creating {{assets}} and {{parts}}.",
    label: "Auto-generate barcodes",
  },
  countMember: "{{count}} Member",
  countMember_plural: "{{count}} Members",
  labels: {
    advancedFeatures: "Advanced Features",
    exportData: "Export Data",
    exportPDF: "Export PDF",
    generalSettings: "General Settings",
    organization: "Organization",
    organizationSettings: "Organization Settings",
    productFeatures: "Product Features",
    quitOrganization: "Quit {{organization}}",
    recentActivity: "Recent Activity",
    reporting: "Reporting",
    workstationMode: "Workstation Mode",
  },
  organizationName: "Organization Name",
  organizationUpdated: "Organization updated!",
  prompt: {
    leaveOrg:
      "Are you sure you want to permanently quit the {{organization}} organization? Quitting the organization means you will lose access to all your {{workOrders}} and you will need to be re-invited if you want to join again.",
  },
} as const;
