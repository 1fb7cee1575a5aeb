import { Overtaken } from "#/data/errors/errorKinds";
import { waitForChanges } from "#/data/graphql/runSingleMutation";
import { IUserMessageParentType } from "#/data/schema.generated";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { waitForMessages } from "#/messaging/shared/outbox";
import { waitForUploads } from "#/ui/attachments/uploading/uploads";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";

/**
 * Waits for the last changes, files and comments: a report is made from what the service has, and whoever hands their
 * work order over may add nothing more. Its mutation `delaysNoReport`, or it would wait for itself.
 */
export async function sendLast<Answer>(
  workOrderId: number,
  { comments: needsComments }: { comments: boolean },
  send: () => Promise<Answer>,
): Promise<Answer | { error: Overtaken }> {
  const values = getDelayedValues(workOrderId);
  const { procedure } = getLabels();
  const comments = getUserMessageFormId(workOrderId, IUserMessageParentType.WorkOrder);
  // Asked now: the person may go on to another organization.
  const areCommentsSent = !needsComments || waitForMessages(comments);
  const files = values.files.rows.flatMap(([, held]) => held.map(({ localId }) => localId));
  const isSaved = await waitForChanges({ isReport: true, uploads: waitForUploads(files) });
  const isComplete = await areCommentsSent;
  const told = i18n.t("notSavedYet");
  const fail = (what: string) => ({ error: new Overtaken(told, `${what}: ${told}`) });
  if (values.unsavedRows.size > 0) return fail(procedure);
  if (!isComplete) return fail(i18n.t("titles.comments"));
  return isSaved ? send() : fail(i18n.t("titles.details"));
}
