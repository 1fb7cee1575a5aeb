import { ApolloClient, ApolloLink, CombinedGraphQLErrors, ServerError } from "@apollo/client";
import { BatchHttpLink } from "@apollo/client/link/batch-http";
import { SetContextLink } from "@apollo/client/link/context";
import { ErrorLink } from "@apollo/client/link/error";
import { GraphQLWsLink } from "@apollo/client/link/subscriptions";
import { OperationTypeNode } from "graphql";
import type { Client as SocketClient } from "graphql-ws";
import { catchError, map, mergeMap, Observable, of, retry, throwError } from "rxjs";
import { versionString } from "#/config/appVersion";
import { getEndpoints } from "#/config/endpoints";
import { appActions } from "#/data/appActions";
import { isNetworkError, SessionEnded } from "#/data/errors/errorKinds";
import { createCache } from "#/data/graphql/createCache";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { createSocket } from "#/data/graphql/createSocket";
import { lateAnswersLink } from "#/data/graphql/late/lateAnswers";
import { makeNewestAnswerLink } from "#/data/graphql/late/makeNewestAnswerLink";
import { getDemandedOrganizationId } from "#/data/graphql/getDemandedOrganizationId";
import { getBaseHeaders } from "#/data/rest/baseHeaders";
import { noteExpiry, watchSession } from "#/data/session";
import { getAuthToken, getOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { makeDevLogger } from "#/outside/logger";
import { getAppState, isActive } from "#/platform/device/appState";
import { callSoon } from "#/platform/device/callSoon";
import { fetchInTime } from "#/platform/network/fetchInTime";

declare module "@apollo/client" {
  interface DefaultContext {
    /** Where the operation belongs: by default, where its screen does. A stopwatch may name another organization. */
    organizationId?: number | null;
    /** Whether the person is still there in whose name the operation was begun. */
    isSignedIn?: () => boolean;
  }
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface WatchQuery {
        errorPolicy: "all";
      }
    }
  }
}

const log = makeDevLogger("GraphQL");

export interface GraphQLConnection {
  socket: SocketClient;
  /** For whoever is signed in now, in the current organization. */
  makeClient: () => ApolloClient;
}

const nothing = throwError(() => new SessionEnded());

/** Answers that come after a sign-out, whatever they say, are nobody's. */
const sessionLink = new ApolloLink((operation, forward) => {
  const { isSignedIn } = operation.getContext();
  return forward(operation).pipe(
    mergeMap((answer) => (isSignedIn?.() ? of(answer) : nothing)),
    catchError((error) => (isSignedIn?.() ? throwError(() => error) : nothing)),
  );
});

const authLink = new SetContextLink(async ({ after, organizationId, isSignedIn }) => {
  // An earlier change that must be answered first: see `sendInTurn`.
  await after;
  await appActions.safeRenewToken();
  const [token, uuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
  // The token may be the next person's by now.
  if (!isSignedIn?.()) throw new SessionEnded();
  return {
    headers: {
      ...getBaseHeaders(),
      authorization: `Bearer ${token ?? ""}`,
      ...(organizationId && { "x-organization-id": String(organizationId) }),
      ...(uuid && { "x-oktaAuthToken-uuid": uuid }),
    },
  };
});

/** A session that was refused may go on: the provider's token is renewed, or the service has recovered. */
async function fetchAndNoteExpiry(...request: Parameters<typeof fetchInTime>): Promise<Response> {
  const isSignedIn = watchSession();
  const response = await fetchInTime(...request);
  if (isSignedIn() && (response.ok || response.status === 401)) noteExpiry(!response.ok);
  return response;
}

const makeHttpLink = (batchMax: number) =>
  new BatchHttpLink({
    uri: () => `${getEndpoints().http}graphql`,
    credentials: "same-origin",
    batchMax,
    // In milliseconds. What a screen asks for comes in one turn: a longer wait would only hold up its answers.
    batchInterval: 1,
    fetch: fetchAndNoteExpiry,
  });

const httpLink = ApolloLink.split(
  () => isActive(getAppState()),
  // Enough for all that a start asks for: the answers then come together, and are drawn once.
  makeHttpLink(20),
  // Once the phone is locked or another app is open, Android runs no timers: a batch would wait for the next visit.
  makeHttpLink(1),
);

const errorLink = new ErrorLink(({ error }) => {
  // Nothing has failed: the screen opens there.
  if (getDemandedOrganizationId(error)) return;
  void appActions.checkMaintenanceMode();
  if (!CombinedGraphQLErrors.is(error)) {
    log("[Network error]:", error);
    return;
  }
  for (const { message, locations, path } of error.errors)
    log(`[GraphQL error]: Message: ${message}, Location:`, locations, "Path:", path);
});

/** In milliseconds. Whoever has waited for longer is told. */
const PATIENCE = 10_000;

const aSecond = new Observable<void>((observer) => callSoon(() => observer.next(), 1000));

/**
 * A weak line loses single requests, and a busy service refuses some. What only reads is asked for once more: a screen would
 * else stay without its answer, or as old as it is. `RetryLink` would wait in the phone's pocket for the next visit.
 */
const retryLink = new ApolloLink((operation, forward) => {
  const start = performance.now();
  const mayHelp = (error: Error) =>
    operation.operationType === OperationTypeNode.QUERY &&
    performance.now() - start < PATIENCE &&
    (isNetworkError(error) || (ServerError.is(error) && error.statusCode >= 500));
  return forward(operation).pipe(
    retry({ count: 1, delay: (error) => (mayHelp(error) ? aSecond : throwError(() => error)) }),
  );
});

/**
 * Where the service fails to read what was asked for, it answers with null, and an error beside it. The null is no news: it
 * would take the place of what is on the screen, even of a half-filled form. Where a single count fails, the whole
 * organization is null: the person would pass for removed from it.
 */
const failureLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      result.errors?.length &&
      Object.values(result.data ?? {}).every((value) => value === null || value.organization === null)
        ? { ...result, data: undefined }
        : result,
    ),
  ),
);

export function connectToGraphQL(): GraphQLConnection {
  const socket = createSocket();
  const link = ApolloLink.from([
    sessionLink,
    makeNewestAnswerLink(),
    errorLink,
    retryLink,
    authLink,
    lateAnswersLink,
    failureLink,
    ApolloLink.split(
      ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
      new GraphQLWsLink(socket),
      httpLink,
    ),
  ]);
  const makeClient = () =>
    new ApolloClient({
      cache: createCache(),
      link,
      defaultContext: { organizationId: getCurrentOrganizationId(), isSignedIn: watchSession() },
      // See `makeNewestAnswerLink`.
      queryDeduplication: false,
      clientAwareness: { version: versionString },
      enhancedClientAwareness: { transport: false },
      assumeImmutableResults: true,
      defaultOptions: {
        watchQuery: {
          errorPolicy: "all",
          fetchPolicy: "cache-and-network",
          // Most screens keep what they show during a refresh. The few that show the refresh itself switch this on.
          notifyOnNetworkStatusChange: false,
          // The answer to a refetch follows the cache's rules like any other.
          refetchWritePolicy: "merge",
        },
      },
    });
  return { socket, makeClient };
}
