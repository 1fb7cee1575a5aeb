import { getPlaceName, type Place } from "#/data/pickedEntities";
import type { IWorkOrderCommentsQuery } from "#/messaging/shared/WorkOrderComments.generated";
import { clearPath, listIds, readAndParseFile, readEach } from "#/offline/files/fileOperations";
import { getCachedPath, getCachedWorkOrderPath } from "#/offline/files/paths";
import { withLock } from "#/platform/storage/withLock";
import type { IWorkOrderDetailsQuery } from "#/workorders/shared/data/details/WorkOrderDetails.generated";

/**
 * As the service sent it, except that its pictures point to files on the device. A copy that an earlier version has
 * stored may lack fields, but no list.
 */
export type CachedWorkOrder = NonNullable<IWorkOrderDetailsQuery["workOrder"]>;
export type CachedComments = NonNullable<IWorkOrderCommentsQuery["workOrder"]>;

/** Written last: a folder without it is unfinished. */
export interface CachedWorkOrderMetadata {
  id: number;
  title: string;
  cachedAt: string;
  updatedAt: string;
  /** Empty without messages. */
  lastMessageSentAt: string;
  /** Absent in a copy that an earlier version has stored. */
  surroundings?: string;
  /** Of the folder, in bytes. */
  size: number;
  /** Still to be fetched. */
  missingPictures?: Picture[];
}

export interface Picture {
  path: string;
  url: string;
}

interface Surroundings {
  asset?: (Place & { archivedAt?: string | null }) | null;
  location?: Place | null;
  form?: { updatedAt?: string | null } | null;
}

/** What a work order shows that changes without it: another machine may have the old name by now. */
export const describeSurroundings = ({ asset, location, form }: Surroundings): string =>
  JSON.stringify([getPlaceName(asset), asset?.archivedAt, getPlaceName(location), form?.updatedAt]);

/** Only one at a time may write into the cached folders. */
export const withCachedFiles = <Result>(work: () => Promise<Result>) => withLock("offline:cached", work);

export const CACHED_FILES = {
  details: "work_order.json",
  comments: "comments.json",
  metadata: "wo_metadata.json",
};

const makeReader =
  <Content>(name: string) =>
  (organizationId: number, workOrderId: number) =>
    readAndParseFile<Content>(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${name}`);

const readDetails = makeReader<CachedWorkOrder>(CACHED_FILES.details);
export const getCachedWorkOrderComments = makeReader<CachedComments>(CACHED_FILES.comments);
export const getCachedWorkOrderMetadata = makeReader<CachedWorkOrderMetadata>(CACHED_FILES.metadata);

const EMPTY_LISTS = { assignees: [], teams: [], tags: [], vendors: [], customFieldValues: [] };

export async function getCachedWorkOrderDetails(organizationId: number, workOrderId: number) {
  const stored = await readDetails(organizationId, workOrderId);
  return stored && { ...EMPTY_LISTS, ...stored };
}

export const getCachedWorkOrderIds = (organizationId: number) => listIds(getCachedPath(organizationId));

export async function getCachedWorkOrdersMetadata(organizationId: number) {
  const ids = await getCachedWorkOrderIds(organizationId);
  return Object.values(await readEach(ids, (id) => getCachedWorkOrderMetadata(organizationId, id)));
}

export const getCachedWorkOrderItems = async (organizationId: number) =>
  readEach(await getCachedWorkOrderIds(organizationId), (id) =>
    getCachedWorkOrderDetails(organizationId, id),
  );

export const clearCachedWorkOrder = (organizationId: number, workOrderId: number) =>
  clearPath(getCachedWorkOrderPath(organizationId, workOrderId));
