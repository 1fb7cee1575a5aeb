import type { ApolloClient } from "@apollo/client";
import { getGraphQLClient } from "#/data/graphql/client";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { type SyncState, updateSyncingWorkOrder } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { watchOrganization, watchSession } from "#/offline/session";

/** One attempt to send a work order's changes. It may outlast the session, and then has no effect any more. */
export class SyncJob {
  readonly #isSignedIn = watchSession();
  readonly #maySend: () => boolean;

  constructor(readonly ids: { organizationId: number; workOrderId: number }) {
    this.#maySend = watchOrganization(ids.organizationId);
  }

  get isOver(): boolean {
    return !this.#isSignedIn();
  }

  /** To be asked for anew for each request. Fails once that would go out for another person or organization. */
  async getClient(): Promise<ApolloClient> {
    const client = await getGraphQLClient();
    if (!this.#maySend())
      throw new Error("The person has left the organization that these changes belong to.");
    return client;
  }

  dispatch(action: Parameters<typeof store.dispatch>[0]): void {
    if (!this.isOver) store.dispatch(action);
  }

  setState(workOrder: SyncState | null): void {
    this.dispatch(updateSyncingWorkOrder({ ...this.ids, workOrder }));
  }

  async updateRecord(update: (record: PendingWorkOrder) => PendingWorkOrder | null): Promise<void> {
    if (!this.isOver)
      await mergeAndSavePendingWorkOrder(this.ids.organizationId, this.ids.workOrderId, update);
  }
}
