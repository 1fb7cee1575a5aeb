/*
 * Records meter readings and lets them create work orders. recordReading stores the reading, then
 * runs each trigger of the meter that isn't archived through pull, which compares recent readings
 * with the condition, saves the trigger's state and may call makeWorkOrder. The ids of the work
 * orders made are finally written back to the reading. Separately, nextReadingAt tells when a
 * reading is due.
 */
import type { Context } from "../Context";
import { newWorkOrder } from "../data/newWorkOrder";
import type { FormTemplateRow, MeterReadingRow, MeterRow, MeterTriggerRow } from "../data/rows";
import { newestFirst } from "../lists/sort";
import { copyProcedure } from "./forms";
import { toFields } from "./formInput";
import { created, own } from "./input";
import { isThere } from "./isThere";
import { nextSeqId, planPart } from "./workOrderStatus";

/** Newest first. */
export const readingsOf = ({ db }: Context, { id }: MeterRow): MeterReadingRow[] =>
  newestFirst(db.readingsOfMeter.get(id).filter(isThere), ({ createdAt }) => createdAt);

/**
 * Months and years are averages: a month is 30.4375 days, and twelve of them make exactly the year
 * given here.
 */
const SECONDS = {
  SECONDLY: 1,
  MINUTLY: 60,
  HOURLY: 3600,
  DAILY: 86_400,
  WEEKLY: 604_800,
  MONTHLY: 2_629_800,
  YEARLY: 31_557_600,
};

/** When the next reading is due, counted from the last one. */
export function nextReadingAt(context: Context, meter: MeterRow): string | null {
  const { readingFrequency } = meter;
  if (!readingFrequency) return null;
  // A meter without readings counts from its own creation. With an interval of 2 and WEEKLY, the
  // next reading is due 14 days after the start.
  const start = readingsOf(context, meter)[0]?.createdAt ?? meter.createdAt;
  return new Date(
    Date.parse(start) + readingFrequency.interval * SECONDS[readingFrequency.type] * 1000,
  ).toISOString();
}

function isReached({ condition, amount, nextTriggerValue }: MeterTriggerRow, value: number): boolean {
  switch (condition) {
    case "IS_GREATER":
      return value > amount;
    case "IS_LESS":
      return value < amount;
    case "IS_EQUAL":
      return value === amount;
    case "INCREMENTED_BY":
      // Until the trigger has fired there is no next value, so the amount itself is the first
      // threshold; counting down, it is the negative amount.
      return value >= (nextTriggerValue ?? amount);
    case "DECREMENTED_BY":
      return value <= (nextTriggerValue ?? -amount);
    default:
      // Fails to compile when a condition is added to the type without a case here.
      return condition satisfies never;
  }
}

/** The first multiple of the amount beyond the value, in the trigger's direction. */
export function followingValue(
  { condition, amount }: Pick<MeterTriggerRow, "amount" | "condition">,
  value: number,
) {
  // Division by zero would give no usable threshold.
  if (amount === 0) return null;
  // With an amount of 100, a value of 250 leads to 300, and exactly 300 leads to 400, so the value
  // just reached doesn't count again. Downwards, 250 leads to 200 and 200 to 100.
  if (condition === "INCREMENTED_BY") return (Math.floor(value / amount) + 1) * amount;
  if (condition === "DECREMENTED_BY") return (Math.ceil(value / amount) - 1) * amount;
  return null;
}

/** Notes a reading, and makes the work orders that its meter's triggers ask for. */
export function recordReading(
  context: Context,
  meterId: number,
  value: number,
  given: Partial<Pick<MeterReadingRow, "attachmentIds" | "createdAt" | "readingWorkOrderId">> = {},
): MeterReadingRow {
  const { db } = context;
  const meter = own(context, db.meters, meterId, "meterId");
  // Written before the triggers run, because pull reads the meter's readings from the table and
  // the new work orders store this reading's id. What the caller gives comes last and can replace
  // the time of creation.
  const reading = db.meterReadings.write({
    ...created(context),
    meterId: meter.id,
    value,
    attachmentIds: [],
    readingWorkOrderId: null,
    triggeredWorkOrderIds: [],
    ...given,
  });
  const made = db.triggersOfMeter
    .get(meter.id)
    .filter(isThere)
    .flatMap((trigger) => pull(context, trigger, meter, reading));
  db.meters.update(meter, { updatedAt: reading.createdAt });
  return made.length > 0 ? db.meterReadings.update(reading, { triggeredWorkOrderIds: made }) : reading;
}

/** The id of the work order, when the trigger makes one. */
function pull(
  context: Context,
  trigger: MeterTriggerRow,
  meter: MeterRow,
  reading: MeterReadingRow,
): number[] {
  const { db } = context;
  // A trigger asks for numerator hits among the newest denominator readings. For 2 of 3 above 80,
  // the readings 85, 70 and then 90 fire it.
  const latest = readingsOf(context, meter).slice(0, trigger.denominator);
  const isCounting = trigger.denominator > 1;
  const hits = latest.filter(({ value }) => isReached(trigger, value)).length;
  if (isCounting && latest.length < trigger.denominator) {
    db.meterTriggers.update(trigger, { state: "INSUFFICIENT_DATA" });
    return [];
  }
  // The new reading must meet the condition itself: 85, 90 and then 70 also has two hits, but
  // stays STABLE.
  if (hits < trigger.numerator || !isReached(trigger, reading.value)) {
    db.meterTriggers.update(trigger, { state: "STABLE" });
    return [];
  }
  // Moves the threshold past this reading, so that a small further change doesn't make another
  // work order. For conditions that compare with a fixed amount it becomes null.
  db.meterTriggers.update(trigger, {
    state: "TRIGGERED",
    nextTriggerValue: followingValue(trigger, reading.value),
  });
  return [makeWorkOrder(context, trigger, reading)];
}

function makeWorkOrder(context: Context, trigger: MeterTriggerRow, reading: MeterReadingRow): number {
  const { db } = context;
  const template = own(context, db.workOrderTemplates, trigger.workOrderTemplateId);
  // Created ahead of the work order because the two rows refer to each other: the form copy needs
  // the work order's id, and the work order needs the form's id.
  const base = created(context);
  const procedure = procedureOf(
    context,
    template.procedure,
    db.formTemplates.get(template.procedureTemplateId),
  );
  const form = procedure && copyProcedure(db, procedure, base.id, base.createdAt);
  return db.workOrders.write(
    newWorkOrder({
      ...base,
      seqId: nextSeqId(context),
      title: template.title,
      description: template.description,
      priority: template.priority,
      assetId: template.assetId,
      locationId: template.locationId,
      assigneeIds: template.assigneeIds,
      teamIds: template.teamIds,
      tagIds: template.tagIds,
      vendorIds: template.vendorIds,
      attachmentIds: template.attachmentIds,
      parts: template.partsUsed.map((part) => planPart(db, { ...part, noCopyOnRecurring: false })),
      formId: form?.id ?? null,
      triggerId: trigger.id,
      readingId: reading.id,
    }),
  ).id;
}

/**
 * A procedure stored as text in the template wins over the linked one. Its null id means that the
 * copied form and its fields point to no form template. With neither, the work order gets no form.
 */
function procedureOf(context: Context, text: string | null, template: FormTemplateRow | undefined) {
  if (text === null || context.organizationId === null) return template;
  const { title, description, rows } = JSON.parse(text);
  return {
    id: null,
    organizationId: context.organizationId,
    title: String(title ?? ""),
    description: String(description ?? ""),
    rows: toFields(context, rows),
  };
}
