import type { ApolloClient } from "@apollo/client";
import { makeSafePromise } from "#/data/errors/makeSafe";
import type { GraphQLConnection } from "#/data/graphql/connectToGraphQL";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { getAuthUser, getOrganizationId, setOrganizationId } from "#/data/storage/sessionValues";
import { loadCode } from "#/platform/runtime/loadCode";

let connection: Promise<GraphQLConnection> | undefined;
let client: Promise<ApolloClient> | undefined;

/** After a change of the server: whoever asks next gets a client made anew. */
export function initGraphQLClient(): void {
  setCurrentOrganizationId(null);
  connection = undefined;
  client = undefined;
}

/** If the app has ended during a switch, the person's record still names the organization that they came from. */
async function findFirstOrganization(): Promise<number | null> {
  const [stored, authUser] = await Promise.all([getOrganizationId(), getAuthUser()]);
  const id = authUser?.organization?.id ?? stored;
  if (id !== stored) void setOrganizationId(id);
  return id;
}

/** Made when it is first needed: signed-out people see their first screen before its code is loaded. */
const getConnection = (): Promise<GraphQLConnection> =>
  (connection ??= (async () => {
    const loading = loadCode(() => import("#/data/graphql/connectToGraphQL"));
    setCurrentOrganizationId(await findFirstOrganization());
    return (await loading).connectToGraphQL();
  })());

/** The same promise until there is another client. */
export const getGraphQLClient = (): Promise<ApolloClient> =>
  (client ??= getConnection().then(({ makeClient }) => makeClient()));

/** Closes the websocket for good; a client made anew opens its own. */
export async function disconnectSubscriptions(): Promise<void> {
  const made = await connection;
  // It waits for a connection under way, and fails with it.
  Promise.resolve(made?.socket.dispose()).catch(() => {});
}

/** Subscriptions go on over a new websocket, which tells the service anew who is asking and where. */
export async function reconnectSubscriptions(): Promise<void> {
  (await getConnection()).socket.terminate();
}

/**
 * From now on, people work in this organization, or in none. Each session and organization has a client with a cache of
 * its own: what an earlier screen still sends or receives stays where it belongs. Only screens that open from now on
 * work here, so everybody else goes through `switchOrganization`. Never fails.
 */
export const ensureOrganizationId = makeSafePromise("ensureOrganizationId", async (id: number | null) => {
  const { socket, makeClient } = await getConnection();
  const { defaultContext: current } = await getGraphQLClient();
  const isSameSession = current.isSignedIn?.();
  if (isSameSession && current.organizationId === id) return;

  setCurrentOrganizationId(id);
  void setOrganizationId(id);
  // Somebody who had no organization goes on with their screens in their first one.
  if (isSameSession && current.organizationId === null) current.organizationId = id;
  else client = Promise.resolve(makeClient());
  socket.terminate();
});
