import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import type { Stopwatch } from "#/data/store/stopwatch";
import type { TimeAttempt } from "#/data/store/workOrderTimeForm";
import { getElapsedTime } from "#/i18n/durations";
import { convertCurrencyToDbFormat } from "#/i18n/money";

/** What a stopwatch has measured until now, as the service takes it. */
export function toTimeEntry(stopwatch: Stopwatch): IWorkOrderTimeInput & { attempt?: TimeAttempt } {
  const { type, workOrderId, description, userId, hourlyRate, attempt } = stopwatch.workOrderTimeForm;
  return {
    duration: Math.round(getElapsedTime(stopwatch)),
    type,
    workOrderId,
    description,
    userId,
    // Without a rate the service takes the person's own; with 0 the work would cost nothing.
    hourlyRate: typeof hourlyRate === "number" ? convertCurrencyToDbFormat(hourlyRate) : undefined,
    startTime: new Date(stopwatch.startTime).toISOString(),
    attempt,
  };
}
