import { waitForUploads } from "#/ui/attachments/uploading/uploads";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/** Waits for the last answers and files of the procedure: the report is made from what the service has. */
export async function areAnswersSaved(workOrderId: number): Promise<boolean> {
  const values = getDelayedValues(workOrderId);
  await waitForUploads(values.files.rows.flatMap(([, files]) => files.map(({ localId }) => localId)));
  await Promise.all(values.underWay);
  return values.unsavedRows.size === 0;
}
