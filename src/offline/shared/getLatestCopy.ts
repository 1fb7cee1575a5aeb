import { getGraphQLClient } from "#/data/graphql/client";
import { watchCaching } from "#/offline/caching/watchCaching";
import { CACHED_FILES, getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { readRow } from "#/workorders/shared/data/details/readRow";

/**
 * The device's copy of a work order, brought up to the latest answers that the app has heard of. The connection may go
 * after an answer is saved and before the copy is renewed: the field would look empty, and be filled again.
 */
export async function getLatestCopy(organizationId: number, workOrderId: number) {
  const isWanted = watchCaching(organizationId, { alsoOffline: true });
  const copy = await getCachedWorkOrderDetails(organizationId, workOrderId);
  if (!copy?.form?.rows) return copy;
  const client = await getGraphQLClient();
  let isOld = false;
  const rows = copy.form.rows.map((row) => {
    const known = readRow(client, row.id);
    if (!known?.filledAt || known.filledAt <= (row.filledAt ?? "")) return row;
    isOld = true;
    const { value, notes, filledAt, filler } = known;
    // The copy's pictures lie on the device.
    const valueAttachments = known.valueAttachments.map(
      (file) => row.valueAttachments.find(({ id }) => id === file.id) ?? file,
    );
    return { ...row, value, notes, filledAt, filler, valueAttachments };
  });
  if (!isOld || !isWanted()) return copy;
  const latest = { ...copy, form: { ...copy.form, rows } };
  await writeFile(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${CACHED_FILES.details}`, latest);
  return latest;
}
