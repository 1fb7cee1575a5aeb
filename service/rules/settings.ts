import type { OrganizationRow } from "../data/rows";

export const CHECKED = "checked";

/** The switches of an organization, in the order in which clients list them. */
export const settings = [
  {
    id: "WORK_ORDER_VISIBILITY",
    label: "Members see all work orders",
    description: "Otherwise they see what they created and what is assigned to them or their teams.",
    isOn: true,
  },
  {
    id: "BARCODE_GENERATION_OPTIONS",
    label: "Make barcodes for new items",
    description: "New assets and parts get a code of their own.",
    isOn: false,
  },
  {
    id: "VENDOR_MODULE_ENABLED",
    label: "Vendors",
    description: "Keep outside companies at hand.",
    isOn: true,
  },
  {
    id: "BARCODE_MODULE_ENABLED",
    label: "Barcodes and QR codes",
    description: "Find assets and parts by scanning their code.",
    isOn: true,
  },
  {
    id: "PARTS_INVENTORY_MODULE_ENABLED",
    label: "Parts inventory",
    description: "Track what is in stock and what work orders use.",
    isOn: true,
  },
  { id: "WORK_ORDER_TIME_ENABLED", label: "Time tracking", description: "Log the time spent.", isOn: true },
  {
    id: "WORK_ORDER_EXPENDITURE_ENABLED",
    label: "Cost tracking",
    description: "Log other costs of a work order.",
    isOn: true,
  },
  { id: "METER_MODULE_ENABLED", label: "Meters", description: "Enter readings and act on them.", isOn: true },
  { id: "WORKSTATION_MODULE", label: "Workstation mode", description: "Share devices by PIN.", isOn: true },
] as const;

type SettingId = (typeof settings)[number]["id"];

export function isOn(organization: OrganizationRow, id: SettingId): boolean {
  const value = organization.settings[id];
  return value === undefined
    ? settings.some((setting) => setting.id === id && setting.isOn)
    : value === CHECKED;
}
