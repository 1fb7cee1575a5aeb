import { getPlaceName } from "#/data/pickedEntities";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { truncateEllipsis } from "#/i18n/strings";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import type { ServiceState } from "#/offline/sync/serviceState";
import type { SyncJob } from "#/offline/sync/SyncJob";

/** An alert has little room, and a long description would hide the added steps. */
const EXCERPT_LENGTH = 100;

/**
 * The work becomes done all the same, but the person hasn't seen what somebody has changed about it, nor the steps that were
 * added. They are told before it is sent: the answer may get lost. `known` is what they had before them offline. Resolves to
 * whether there was anything to tell.
 */
export async function tellOfChanges(
  job: SyncJob,
  { workOrder, unfilledRows }: ServiceState,
  known: CachedWorkOrder | null | undefined,
): Promise<boolean> {
  if (!known) return false;
  const { t } = i18n;
  const labels = getLabels();
  const { title, asset, location, description } = workOrder;
  const text = description?.text ?? "";
  const knownText = known.description?.text ?? "";
  const knownLines = knownText.split("\n");
  const newText =
    text
      .split("\n")
      .filter((line) => !knownLines.includes(line))
      .join("\n") || text;
  // Places may have another name by now, and be the same.
  const changed = [
    ...(title === known.title ? [] : [title]),
    ...(asset?.id === known.asset?.id ? [] : [`${labels.asset}: ${getPlaceName(asset) || "–"}`]),
    ...(location?.id === known.location?.id ? [] : [`${labels.location}: ${getPlaceName(location) || "–"}`]),
    ...(text === knownText
      ? []
      : [`${t("componentLabels.description")}: ${truncateEllipsis(newText, EXCERPT_LENGTH) || "–"}`]),
  ];
  const added = unfilledRows.filter(({ id }) => !known.form?.rows.some((row) => row.id === id));
  const lines = [
    ...(changed.length > 0 ? [t("offline-syncing::changedMeanwhile"), ...changed] : []),
    ...(added.length > 0 ? [t("work-orders-details::alerts.stepsIncompleteTitle")] : []),
    ...added.map(({ label }) => label),
  ];
  if (lines.length === 0) return false;
  await job.tell(lines.join("\n"));
  return true;
}
