import { getGraphQLClient } from "#/data/graphql/client";
import { watchCaching } from "#/offline/caching/watchCaching";
import { CACHED_FILES, type CachedWorkOrder, getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { toHeldRow } from "#/offline/shared/heldRow";
import { readRow } from "#/workorders/shared/data/details/readRow";

/**
 * The work order with the answers that the app has heard of since it was read. Their pictures stay where it has them: a
 * copy's lie on the device.
 */
export async function withLatestAnswers(workOrder: CachedWorkOrder): Promise<CachedWorkOrder> {
  if (!workOrder.form?.rows) return workOrder;
  const client = await getGraphQLClient();
  let isOld = false;
  const rows = workOrder.form.rows.map((row) => {
    const known = readRow(client, row.id);
    // Their times don't tell which is newer: what was answered offline arrives later.
    if (!known || toHeldRow(known).version === toHeldRow(row).version) return row;
    isOld = true;
    const { value, notes, filledAt, filler } = known;
    const valueAttachments = known.valueAttachments.map(
      (file) => row.valueAttachments.find(({ id }) => id === file.id) ?? file,
    );
    return { ...row, value, notes, filledAt, filler, valueAttachments };
  });
  return isOld ? { ...workOrder, form: { ...workOrder.form, rows } } : workOrder;
}

/**
 * The device's copy of a work order, brought up to the latest answers that the app has heard of. The connection may go
 * after an answer is saved and before the copy is renewed: the field would look empty, and be filled again.
 */
export async function getLatestCopy(organizationId: number, workOrderId: number) {
  const isWanted = watchCaching(organizationId, { alsoOffline: true });
  const copy = await getCachedWorkOrderDetails(organizationId, workOrderId);
  const latest = copy && (await withLatestAnswers(copy));
  if (latest === copy || !isWanted()) return copy;
  await writeFile(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${CACHED_FILES.details}`, latest);
  return latest;
}
