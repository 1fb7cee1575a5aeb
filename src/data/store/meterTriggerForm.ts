import type { ITriggerCondition } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a meter's trigger shows, its numbers as typed. Its draft holds only what was changed. */
export interface MeterTriggerForm {
  condition: ITriggerCondition | null;
  amount: string;
  /** The reading at which an incremental trigger fires next. */
  nextTriggerValue: string;
  /** So many readings must meet the condition… */
  dataPointsNumerator: string;
  /** …of the last so many. */
  dataPointsDenominator: string;
  /** In minutes; null for none. */
  period: string | null;
}

export const meterTriggerForm = createFormSlice<MeterTriggerForm>("meterTriggerForm", "MeterTriggerForm");
