import { Overtaken } from "#/data/errors/errorKinds";
import { i18n } from "#/i18n/i18n";
import { waitForUploads } from "#/ui/attachments/uploading/uploads";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/** Waits for the last answers and files of the procedure: the report is made from what the service has. */
export async function sendReport<Answer>(
  workOrderId: number,
  procedureLabel: string,
  send: () => Promise<Answer>,
): Promise<Answer | { error: Overtaken }> {
  const values = getDelayedValues(workOrderId);
  await waitForUploads(values.files.rows.flatMap(([, files]) => files.map(({ localId }) => localId)));
  await Promise.all(values.underWay);
  const told = i18n.t("notSavedYet");
  if (values.unsavedRows.size > 0) return { error: new Overtaken(told, `${procedureLabel}: ${told}`) };
  return send();
}
