import {
  type ApolloCache,
  type ApolloClient,
  type DefaultContext,
  type OperationVariables,
  type TypedDocumentNode,
} from "@apollo/client";
import { SessionEnded } from "#/data/errors/errorKinds";
import { getGraphQLClient } from "#/data/graphql/client";
import { noteFailure } from "#/data/graphql/failedOperations";
import { onSessionEnd, watchSession } from "#/data/session";

/**
 * What the app does for a person without a screen. Its requests go to its own organization, whichever is open by then.
 * If the person signs out, it is over, and sends nothing more.
 */
export class Errand {
  readonly #isSignedIn = watchSession();

  constructor(readonly organizationId: number) {}

  get isOver(): boolean {
    return !this.#isSignedIn();
  }

  async query<Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables: Variables,
  ) {
    const { data } = await this.#request((client, context) =>
      client.query({ query, variables, context, fetchPolicy: "no-cache" }),
    );
    return data;
  }

  mutate<Data, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    update?: (cache: ApolloCache, answer: { data?: Data | null }) => void,
  ) {
    return noteFailure(
      mutation,
      this.#request((client, context) => client.mutate({ mutation, variables, context, update })),
    );
  }

  async #request<Answer>(
    send: (client: ApolloClient, context: DefaultContext) => Promise<Answer>,
  ): Promise<Answer> {
    const client = await getGraphQLClient();
    if (this.isOver) throw new SessionEnded();
    const request = new AbortController();
    const stopListening = onSessionEnd(() => request.abort());
    return send(client, {
      organizationId: this.organizationId,
      sharesRequest: false,
      fetchOptions: { signal: request.signal },
    }).finally(stopListening);
  }
}
