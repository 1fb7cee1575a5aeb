/*
 * Adds two linked work orders to an organization that exists already: one that points to a meter
 * trigger, then an archived one that is its corrective action. Both take their numbers from the
 * organization's counter, and custom fields and time entries are attached to the first. The
 * organization needs at least one meter trigger. The caller gets back the title of the first.
 */
import type { Database } from "../data/Database";
import { newWorkOrder } from "../data/newWorkOrder";

/**
 * Values are strings for numbers and dates too. The value of the SINGLE_SELECT field has to be one
 * of the options given further down, "Early" or "Late".
 */
const FIELDS = [
  ["ONELINE", "Serial number", "FL-2041"],
  ["MULTILINE", "Access", "Gate 2\nAsk for the key"],
  ["NUMBER", "Litres", "12.5"],
  ["SINGLE_SELECT", "Shift", "Late"],
  ["DATE", "Last change", "2026-03-04T12:00:00.000Z"],
  ["DATETIME", "Handed over", "2026-03-05T15:30:00.000Z"],
] as const;

/** More than a page. */
const TIME_ENTRIES = 61;

/**
 * What the handmade work orders lack: one that a meter has triggered, with a custom field of each kind and much time,
 * and its corrective action, which was deleted.
 */
export function addRareWorkOrders(db: Database, organizationId: number | null, userId: number, at: string) {
  // Both lookups come before the first write, so a call that throws here leaves the database
  // unchanged.
  const organization = db.organizations.get(organizationId);
  const trigger = organization && db.meterTriggers.of(organization.id)[0];
  if (!organization || !trigger) throw new Error("The organization has no meter trigger.");
  const base = { organizationId: organization.id, createdAt: at };
  // Read before the update, because both numbers are counted from the old value: with 40 here, the
  // work orders become 41 and 42 and the counter ends at 42.
  const { lastSeqId } = organization;
  db.organizations.update(organization, { lastSeqId: lastSeqId + 2 });

  const customFieldValues = FIELDS.map(([type, label, value]) => {
    const options = type === "SINGLE_SELECT" ? ["Early", "Late"] : null;
    const field = db.customFields.write({
      id: db.nextId(),
      organizationId: organization.id,
      kind: "WORK_ORDER",
      label,
      description: null,
      type,
      options,
    });
    return { id: db.nextId(), fieldId: field.id, value };
  });
  // The last reading listed for the trigger's own meter, or null if that meter has none.
  const readingId =
    db.meterReadings.of(organization.id).findLast(({ meterId }) => meterId === trigger.meterId)?.id ?? null;
  const triggered = db.workOrders.write(
    newWorkOrder({
      ...base,
      id: db.nextId(),
      seqId: lastSeqId + 1,
      title: trigger.name,
      creatorId: userId,
      assigneeIds: [userId],
      triggerId: trigger.id,
      readingId,
      customFieldValues,
    }),
  );
  // Durations are in seconds: one entry of 3600 and sixty of 40 make 6000, or 100 minutes.
  for (let count = 0; count < TIME_ENTRIES; count++)
    db.times.write({
      ...base,
      id: db.nextId(),
      workOrderId: triggered.id,
      userId,
      type: "WORK",
      duration: count === 0 ? 3600 : 40,
      hourlyRate: 9000,
      startTime: null,
      description: "",
      updatedAt: at,
      archivedAt: null,
    });

  // Has to follow the first work order, whose id it stores.
  db.workOrders.write(
    newWorkOrder({
      ...base,
      id: db.nextId(),
      seqId: lastSeqId + 2,
      title: "Seal the oil pan",
      creatorId: userId,
      correctiveActionForId: triggered.id,
      archivedAt: at,
    }),
  );
  return { title: triggered.title };
}
