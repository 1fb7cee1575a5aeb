import { recordChange } from "#/offline/shared/recordChange";
import { getAllDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/** For the way offline: answers that failed online, probably the reason for it, wait on the device with all else. */
export async function recordFailedAnswers(): Promise<void> {
  for (const values of getAllDelayedValues())
    for (const [rowId, { unsent }] of values.failed) {
      const change = { procedureData: { [rowId]: unsent ?? {} } };
      if (unsent && (await recordChange(values.organizationId, values.workOrderId, () => change)))
        values.settle(rowId);
    }
}
