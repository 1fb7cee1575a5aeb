/*
 * Adds parts and meters with unusual properties by copying rows that exist already and overriding
 * what should differ. The parts start from "Gearbox Oil", the device from "Boiler Temperature" and
 * its triggers from the organization's first trigger. Parts, meters and work orders must therefore
 * be there before. At the end a forklift reading and a work order are linked.
 */
import type { MeterRow, PartRow, WorkOrderRow } from "../data/rows";
import { type Seeder, named } from "./Seeder";

/** Parts without a code, with a number as their code, and deleted. */
export function seedSpecialParts(seeder: Seeder, parts: ReadonlyMap<string, PartRow>): void {
  const { db, calendar } = seeder;
  // In the copies below, the seeder's base has to be spread after this, or a new part would keep
  // the id of the oil.
  const plain = { ...named(parts, "Gearbox Oil"), assetIds: [], customFieldValues: [], area: "Drawer 4" };
  db.parts.write({ ...plain, ...seeder.base(1, 60), name: "Zip Ties", barcode: null });
  db.parts.write({ ...plain, ...seeder.base(1, 50), name: "Work Gloves", barcode: "4006381333931" });
  db.parts.write({
    ...plain,
    ...seeder.base(1, 90),
    name: "Mercury Lamp",
    barcode: "P-3999",
    archivedAt: calendar.days(-20),
  });
}

/**
 * One reading an hour, so ten days.
 */
const DEVICE_READINGS = 240;

/** A device with a long history and a trigger of each condition, and a work order that a reading has caused. */
export function seedSpecialMeters(
  seeder: Seeder,
  meters: ReadonlyMap<string, MeterRow>,
  workOrders: readonly WorkOrderRow[],
): void {
  const { db, calendar, organizationId } = seeder;
  const device = db.meters.write({
    ...named(meters, "Boiler Temperature"),
    ...seeder.base(0, 40),
    name: "Tank Level",
    unit: "litres",
    measurementType: "DEVICE",
    readingFrequency: { id: seeder.id(), interval: 1, type: "HOURLY" },
    assetId: null,
    locationId: null,
  });
  for (let hour = 0; hour < DEVICE_READINGS; hour++) {
    // The first reading lies 239 hours back and the last one, with hour 239, comes out at 0 and so
    // at the present.
    const at = calendar.days((hour + 1 - DEVICE_READINGS) / 24);
    db.meterReadings.write({
      id: seeder.id(),
      organizationId,
      meterId: device.id,
      value: Math.round(1500 + 400 * Math.sin(hour / 7)),
      creatorId: null,
      attachmentIds: [],
      readingWorkOrderId: null,
      triggeredWorkOrderIds: [],
      createdAt: at,
      updatedAt: at,
      archivedAt: null,
    });
  }

  // Serves as the pattern for the triggers below, together with its work order template.
  const [oilChange] = db.meterTriggers.of(organizationId);
  const template = db.workOrderTemplates.get(oilChange?.workOrderTemplateId);
  if (!oilChange || !template) throw new Error("The seed has no trigger to start from.");
  // The readings above swing between 1100 and 1900, so none is greater than 2000, less than 500 or
  // equal to 0.
  for (const [name, condition, amount, nextTriggerValue] of [
    ["Open the overflow", "IS_GREATER", 2000, null],
    ["Fill the tank", "IS_LESS", 500, null],
    ["Check the level sensor", "IS_EQUAL", 0, null],
    ["Look for a leak", "DECREMENTED_BY", 1000, 1000],
  ] as const) {
    // Each trigger gets a template of its own, titled like the trigger. Asset and location are
    // cleared, as the device has neither.
    const { id } = db.workOrderTemplates.write({
      ...template,
      id: seeder.id(),
      title: name,
      assetId: null,
      locationId: null,
    });
    // Spread after oilChange, so that these four values replace the copied ones.
    const rule = { name, condition, amount, nextTriggerValue };
    db.meterTriggers.write({
      ...oilChange,
      ...rule,
      id: seeder.id(),
      meterId: device.id,
      workOrderTemplateId: id,
    });
  }

  const forklift = named(meters, "Forklift Hours");
  const reading = db.meterReadings.of(organizationId).findLast(({ meterId }) => meterId === forklift.id);
  // The first work order in the list for the forklift's asset, read from the table by its id.
  const caused = db.workOrders.get(workOrders.find(({ assetId }) => assetId === forklift.assetId)?.id);
  if (!reading || !caused) throw new Error("The seed has no work order for the forklift.");
  // The link is stored on both sides, so the two updates belong together.
  db.workOrders.update(caused, { readingId: reading.id, triggerId: oilChange.id });
  db.meterReadings.update(reading, { triggeredWorkOrderIds: [caused.id] });
}
