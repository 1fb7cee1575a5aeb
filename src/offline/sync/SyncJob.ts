import {
  type ApolloClient,
  CombinedGraphQLErrors,
  type DefaultContext,
  type OperationVariables,
  type TypedDocumentNode,
} from "@apollo/client";
import { getGraphQLClient } from "#/data/graphql/client";
import { onSessionEnd, watchOrganization, watchSession } from "#/data/session";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { type SyncState, updateSyncingWorkOrder } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/** One attempt to send a work order's changes. If the person signs out meanwhile, it has no further effect. */
export class SyncJob {
  readonly #isSignedIn = watchSession();
  readonly #maySend: () => boolean;

  constructor(readonly ids: { organizationId: number; workOrderId: number }) {
    this.#maySend = watchOrganization(ids.organizationId);
  }

  get isOver(): boolean {
    return !this.#isSignedIn();
  }

  /** Gives the function that stops listening. */
  onOver(listener: () => void): () => void {
    return onSessionEnd(listener);
  }

  async query<Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables: Variables,
  ) {
    const { data } = await this.#request((client, context) =>
      client.query({ query, variables, context, fetchPolicy: "no-cache", errorPolicy: "none" }),
    );
    return data;
  }

  mutate<Data, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Data, Variables>,
    variables: Variables,
  ) {
    return this.#request((client, context) => client.mutate({ mutation, variables, context }));
  }

  /** Fails if the person has signed out or changed organization: the request would go out for the wrong one. */
  async #request<Answer>(
    send: (client: ApolloClient, context: DefaultContext) => Promise<Answer>,
  ): Promise<Answer> {
    const client = await getGraphQLClient();
    if (!this.#maySend())
      throw new Error("The person has left the organization that these changes belong to.");
    const request = new AbortController();
    const stopListening = this.onOver(() => request.abort());
    try {
      return await withTimeLimit(
        send(client, { sharesRequest: false, fetchOptions: { signal: request.signal } }),
      );
    } catch (error) {
      // A request that is stuck must not arrive after the next attempt has checked what the service has.
      if (!CombinedGraphQLErrors.is(error)) request.abort();
      throw error;
    } finally {
      stopListening();
    }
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
