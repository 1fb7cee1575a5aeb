import type { MeterRow, TeamRow } from "../data/rows";
import type { Equipment } from "./equipment";
import { type Seeder, named } from "./Seeder";

/** Name, unit, asset, location, days between readings, picture, readings from the oldest to the newest. */
const meters = [
  ["Coolant Pressure", "bar", "Coolant Pump 3", "Line 2", 1, "pump-8", [3.2, 3.1, 3.1, 2.9, 2.8, 2.6, 2.4]],
  ["Forklift Hours", "hours", "Forklift 07", "Warehouse", 7, "truck-8", [1180, 1196, 1213, 1231, 1247, 1262]],
  ["Boiler Temperature", "°C", "Boiler 2", "Boiler House", null, null, [84, 85, 84, 88, 86]],
  ["Pool Water", "m³", "Pool Filter Pump", "Swimming Pool", 30, null, [410, 452, 497]],
  ["Lift Rides", "cycles", "Guest Lift", "Seaview Hotel", null, null, []],
] as const;

export function seedMeters(
  seeder: Seeder,
  { assets, locations }: Equipment,
  teams: ReadonlyMap<string, TeamRow>,
): Map<string, MeterRow> {
  const { db, calendar, organizationId } = seeder;
  const made = new Map<string, MeterRow>();
  for (const [name, unit, asset, location, days, motif, readings] of meters) {
    const meter = db.meters.write({
      ...seeder.base(0, 120),
      name,
      unit,
      measurementType: "MANUAL",
      readingFrequency: days === null ? null : { id: seeder.id(), interval: days, type: "DAILY" },
      assetId: named(assets, asset).id,
      locationId: named(locations, location).id,
      thumbnailId: motif && seeder.picture(motif).id,
    });
    made.set(name, meter);
    for (const [index, value] of readings.entries()) {
      const at = calendar.days(-(readings.length - index) * (days ?? 2) + 0.4);
      db.meterReadings.write({
        id: seeder.id(),
        organizationId,
        meterId: meter.id,
        value,
        creatorId: seeder.person(1 + (index % 4)),
        attachmentIds: [],
        readingWorkOrderId: null,
        triggeredWorkOrderIds: [],
        createdAt: at,
        updatedAt: at,
        archivedAt: null,
      });
    }
  }

  const forklift = named(made, "Forklift Hours");
  const { id, createdAt, updatedAt } = seeder.base(0, 100);
  const template = db.workOrderTemplates.write({
    id,
    organizationId,
    title: "Change the oil of forklift 07",
    description: "",
    priority: "MEDIUM",
    procedure: null,
    procedureTemplateId: null,
    assetId: forklift.assetId,
    locationId: forklift.locationId,
    assigneeIds: [],
    teamIds: [named(teams, "Mechanical").id],
    tagIds: [],
    vendorIds: [],
    attachmentIds: [],
    partsUsed: [],
    createdAt,
    updatedAt,
  });
  db.meterTriggers.write({
    id: seeder.id(),
    organizationId,
    meterId: forklift.id,
    name: template.title,
    condition: "INCREMENTED_BY",
    amount: 250,
    nextTriggerValue: 1500,
    state: "STABLE",
    numerator: 1,
    denominator: 1,
    period: null,
    workOrderTemplateId: template.id,
    createdAt,
    updatedAt,
    archivedAt: null,
  });
  return made;
}
