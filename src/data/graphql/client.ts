import type { ApolloClient } from "@apollo/client";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { GraphQLClientBundle } from "#/data/graphql/createGraphQLClient";
import { getCurrentOrganizationId, setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import {
  endOrganizationRedirection,
  isRedirectingToOrganization,
  redirectingOrganization,
  waitForCurrentOrganizationRedirection,
} from "#/data/graphql/organizationRedirection";
import { getOrganizationId, setOrganizationId } from "#/data/storage/sessionValues";
import { loadCode } from "#/platform/runtime/loadCode";

let hadFirstChange = false;
let bundle: Promise<GraphQLClientBundle> | undefined;
let client: Promise<ApolloClient> | undefined;
let signOuts = 0;

/** After a change of the server: whoever asks next gets a client made anew. */
export function initGraphQLClient(): void {
  setCurrentOrganizationId(null);
  hadFirstChange = false;
  bundle = undefined;
  client = undefined;
}

/** Made when it is first needed: signed-out people see their first screen before its code is loaded. */
const getBundle = (): Promise<GraphQLClientBundle> =>
  (bundle ??= (async () => {
    const loading = loadCode(() => import("#/data/graphql/createGraphQLClient"));
    setCurrentOrganizationId(await getOrganizationId());
    const { createGraphQLClient } = await loading;
    return createGraphQLClient((id) => void ensureOrganizationId(id));
  })());

/** The same promise until there is another client. */
export const getGraphQLClient = (): Promise<ApolloClient> =>
  (client ??= getBundle().then((made) => made.client));

/** Closes the websocket for good; a client made anew opens its own. */
export async function disconnectSubscriptions(): Promise<void> {
  const made = await bundle;
  // It waits for a connection under way, and fails with it.
  Promise.resolve(made?.socket.dispose()).catch(() => {});
}

/** Subscriptions go on over a new websocket, which tells the service anew who is asking and where. */
export async function reconnectSubscriptions(): Promise<void> {
  (await getBundle()).socket.terminate();
}

/** `watchSession` also ends at a sign-in. This doesn't change there: the sign-in's own screens still send something. */
export const countSignOuts = (): number => signOuts;

interface Options {
  /** Switches also while another switch is under way, and empties the cache also for the first organization. */
  forceRedirect?: boolean;
  /** Empties the cache without asking for anything again. */
  loggingOut?: boolean;
  reconnectEvenIfSame?: boolean;
  /** Empties the cache also where the organization stays. */
  ensureReset?: boolean;
}

/** Makes the client work in this organization. Never fails. */
export async function ensureOrganizationId(
  id: number | null,
  { forceRedirect, loggingOut, reconnectEvenIfSame, ensureReset }: Options = {},
): Promise<void> {
  if (isRedirectingToOrganization() && !forceRedirect && !loggingOut) return;
  if (loggingOut) {
    signOuts += 1;
    endOrganizationRedirection();
  } else await waitForCurrentOrganizationRedirection();

  try {
    const { client } = await getBundle();
    let reconnect = reconnectEvenIfSame;
    let reset = loggingOut || ensureReset;
    const previousId = getCurrentOrganizationId();
    if (id !== previousId) {
      reconnect = true;
      // The first organization since the start needs no reset: what was loaded before it was known belongs to it.
      reset ||= previousId !== null || hadFirstChange || forceRedirect;
      hadFirstChange = true;
      setCurrentOrganizationId(id);
      void setOrganizationId(id);
      if (id !== null) void redirectingOrganization(id);
    }
    // Before the reset, which waits until all queries in sight are answered: changes would be missed meanwhile.
    if (reconnect) await reconnectSubscriptions();
    if (reset) await (loggingOut ? client.clearStore() : client.resetStore());
  } catch (error) {
    // The next switch breaks off the queries that this one still waits for.
    if (getCurrentOrganizationId() === id) logErrorAndGetMessage(error, "ensureOrganizationId");
  }
}
