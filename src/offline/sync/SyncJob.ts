import { Errand } from "#/data/graphql/Errand";
import { nameInOrganization } from "#/data/graphql/whereabouts";
import { getNameAndPlace } from "#/data/pickedEntities";
import type { PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { type SyncState, updateSyncingWorkOrder } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { truncateEllipsis } from "#/i18n/strings";
import { getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { showAlert } from "#/platform/controls/showAlert";

/** How much of a text an alert shows. */
const EXCERPT_LENGTH = 300;

/** The device has no room for the work order's record. */
export class NotNoted extends Error {}

/** One attempt to send a work order's changes. If the person signs out meanwhile, it has no further effect. */
export class SyncJob extends Errand {
  /** Something that its field didn't take is among the comments now. */
  hasCommented = false;

  constructor(
    readonly ids: { organizationId: number; workOrderId: number },
    /** The person is at work on the work order: only the outcome is shown, and no failure. */
    readonly isQuiet = false,
  ) {
    super(ids.organizationId);
  }

  dispatch(action: Parameters<typeof store.dispatch>[0]): void {
    if (!this.isOver) store.dispatch(action);
  }

  setState(workOrder: SyncState | null): void {
    const isOutcome = !workOrder || workOrder.step === "SUCCESS" || workOrder.step === "HAS_CONFLICT";
    if (isOutcome || !this.isQuiet) this.dispatch(updateSyncingWorkOrder({ ...this.ids, workOrder }));
  }

  /** Names the work order: the person may be elsewhere by now. */
  async tell(text: string): Promise<void> {
    const { organizationId, workOrderId } = this.ids;
    const copy = await getCachedWorkOrderDetails(organizationId, workOrderId);
    const name =
      copy &&
      nameInOrganization({
        name: getNameAndPlace({ ...copy, name: `#${copy.seqId} – ${copy.title}` }),
        organizationId,
      });
    if (!this.isOver) showAlert(name ?? "", truncateEllipsis(text, EXCERPT_LENGTH));
  }

  /** Changes the record, and gives it as it is then. Fails if that isn't on the device: nothing may be sent unnoted. */
  async note(update: (record: PendingWorkOrder) => PendingWorkOrder): Promise<PendingWorkOrder> {
    let noted: PendingWorkOrder = {};
    const { organizationId, workOrderId } = this.ids;
    const change = (record: PendingWorkOrder) => (noted = update(record));
    const isSaved =
      !this.isOver &&
      (await mergeAndSavePendingWorkOrder(organizationId, workOrderId, change, { onlyIfSaved: true }));
    if (!isSaved) throw new NotNoted();
    return noted;
  }

  /** The same for one row of the procedure. */
  async noteRow(rowId: number, update: (row: PendingRowData) => PendingRowData): Promise<void> {
    await this.note((record) => ({
      ...record,
      procedureData: { ...record.procedureData, [rowId]: update(record.procedureData?.[rowId] ?? {}) },
    }));
  }
}
