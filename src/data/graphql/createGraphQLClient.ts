import { ApolloClient, ApolloLink, CombinedGraphQLErrors } from "@apollo/client";
import { BatchHttpLink } from "@apollo/client/link/batch-http";
import { SetContextLink } from "@apollo/client/link/context";
import { ErrorLink } from "@apollo/client/link/error";
import { GraphQLWsLink } from "@apollo/client/link/subscriptions";
import { OperationTypeNode } from "graphql";
import type { Client as SocketClient } from "graphql-ws";
import { versionString } from "#/config/appVersion";
import { getEndpoints } from "#/config/endpoints";
import { appActions } from "#/data/appActions";
import { createCache } from "#/data/graphql/createCache";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { createSocket } from "#/data/graphql/createSocket";
import { lateAnswersLink } from "#/data/graphql/lateAnswers";
import { makeNewestAnswerLink } from "#/data/graphql/makeNewestAnswerLink";
import {
  handleOrganizationRedirection,
  organizationRedirectionApplied,
} from "#/data/graphql/organizationRedirection";
import { getBaseHeaders } from "#/data/rest/baseHeaders";
import { fetchInTime } from "#/data/rest/fetchInTime";
import { getAuthToken, getOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { makeDevLogger } from "#/outside/logger";

declare module "@apollo/client" {
  interface DefaultContext {
    /** The operation's organization, where it isn't the current one: that of a stopwatch, for instance. */
    organizationId?: number | null;
  }
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface WatchQuery {
        errorPolicy: "all";
      }
      interface Query {
        errorPolicy: "all";
      }
    }
  }
}

const log = makeDevLogger("GraphQL");

export interface GraphQLClientBundle {
  client: ApolloClient;
  socket: SocketClient;
}

/** Notes whose organization an operation is for as it begins. Its request may leave only after a switch. */
const organizationLink = new ApolloLink((operation, forward) => {
  const { organizationId = getCurrentOrganizationId() } = operation.getContext();
  operation.setContext({ organizationId });
  return forward(operation);
});

const authLink = new SetContextLink(async ({ after, organizationId }) => {
  // An earlier change that must be answered first: see `sendInTurn`.
  await after;
  await appActions.safeRenewToken();
  const [token, uuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
  return {
    headers: {
      ...getBaseHeaders(),
      authorization: `Bearer ${token ?? ""}`,
      ...(organizationId && { "x-organization-id": String(organizationId) }),
      ...(uuid && { "x-oktaAuthToken-uuid": uuid }),
    },
  };
});

/** In milliseconds: time enough for the service to write a long export. */
const LONGEST_WAIT = 120_000;

const httpLink = new BatchHttpLink({
  uri: () => `${getEndpoints().http}graphql`,
  credentials: "same-origin",
  // Enough for all that a start asks for: the answers then come together, and are drawn once.
  batchMax: 20,
  async fetch(url, request = {}) {
    const response = await fetchInTime(url, request, LONGEST_WAIT);
    const organizationId = new Headers(request.headers).get("x-organization-id");
    if (organizationId) organizationRedirectionApplied(Number(organizationId));
    return response;
  },
});

/** `onRedirect` hears which organization the service demands. */
export function createGraphQLClient(onRedirect: (organizationId: number) => void): GraphQLClientBundle {
  const socket = createSocket();

  const client = new ApolloClient({
    cache: createCache(),
    link: ApolloLink.from([
      organizationLink,
      makeNewestAnswerLink(),
      makeErrorLink(onRedirect),
      authLink,
      lateAnswersLink,
      ApolloLink.split(
        ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
        new GraphQLWsLink(socket),
        httpLink,
      ),
    ]),
    // See `makeNewestAnswerLink`.
    queryDeduplication: false,
    clientAwareness: { version: versionString },
    enhancedClientAwareness: { transport: false },
    assumeImmutableResults: true,
    defaultOptions: {
      query: { errorPolicy: "all" },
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
  return { client, socket };
}

const makeErrorLink = (onRedirect: (organizationId: number) => void) =>
  new ErrorLink(({ error, result }) => {
    if (handleOrganizationRedirection(result?.extensions, onRedirect)) return;
    void appActions.checkMaintenanceMode();
    if (!CombinedGraphQLErrors.is(error)) {
      log("[Network error]:", error);
      return;
    }
    for (const { message, locations, path } of error.errors)
      log(`[GraphQL error]: Message: ${message}, Location:`, locations, "Path:", path);
  });
