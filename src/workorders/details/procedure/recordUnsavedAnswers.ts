import { recordChange } from "#/offline/shared/recordChange";
import { getAllDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/**
 * For the way offline: answers that failed online, probably the reason for it, wait on the device with all else. So do
 * those that are still on their way, or their failure would undo what the person answers offline.
 */
export async function recordUnsavedAnswers(): Promise<void> {
  for (const values of getAllDelayedValues())
    for (const [rowId, { unsent }] of values.unsaved) {
      const change = { procedureData: { [rowId]: unsent ?? {} } };
      if (unsent && (await recordChange(values.organizationId, values.workOrderId, () => change)))
        values.settle(rowId);
    }
}
