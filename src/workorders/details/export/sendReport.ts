import { Overtaken } from "#/data/errors/errorKinds";
import { IUserMessageParentType } from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { waitForMessages } from "#/messaging/shared/outbox";
import { waitForUploads } from "#/ui/attachments/uploading/uploads";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/** Waits for the last comments, answers and files: the report is made from what the service has. */
export async function sendReport<Answer>(
  workOrderId: number,
  procedureLabel: string,
  send: () => Promise<Answer>,
): Promise<Answer | { error: Overtaken }> {
  const values = getDelayedValues(workOrderId);
  await waitForUploads(values.files.rows.flatMap(([, files]) => files.map(({ localId }) => localId)));
  const comments = getUserMessageFormId(workOrderId, IUserMessageParentType.WorkOrder);
  await Promise.all([...values.underWay, waitForMessages(comments)]);
  const told = i18n.t("notSavedYet");
  if (values.unsavedRows.size > 0) return { error: new Overtaken(told, `${procedureLabel}: ${told}`) };
  return send();
}
