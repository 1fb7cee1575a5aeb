import { type Client as SocketClient, createClient, TerminatedCloseEvent } from "graphql-ws";
import { versionString } from "#/config/appVersion";
import { getEndpoints } from "#/config/endpoints";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { setHearsOfChanges, tellOfMissedChanges } from "#/data/graphql/late/missedChanges";
import { getPlatform } from "#/data/rest/baseHeaders";
import { getAuthToken, getOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { addAppStateListener } from "#/platform/device/appState";
import { onNetworkChange } from "#/platform/network/network";

/** In milliseconds. When a device changes networks, its connection may die without either side hearing of it. */
const SILENCE = { whileConnecting: 40_000, beforePing: 20_000, afterPing: 10_000 };

/** Opens with the first subscription, and comes back by itself for as long as there is one. */
export function createSocket(): SocketClient {
  let slowness: ReturnType<typeof setTimeout> | undefined;
  let silence: ReturnType<typeof setTimeout> | undefined;
  let isSubscribing = false;
  let failures = 0;
  /** When websockets began to fail, or the app last asked for what they would have told. */
  let deafSince = 0;
  let stopWaiting: (() => void) | undefined;

  const socket = createClient({
    url: () => getEndpoints().ws.replace(/^http/, "ws"),
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait,
    keepAlive: SILENCE.beforePing,
    on: {
      connecting() {
        slowness = setTimeout(() => socket.terminate(), SILENCE.whileConnecting);
      },
      opened(webSocket) {
        // Android opens even those that were given up while they connected.
        if (webSocket instanceof WebSocket && !webSocket.onclose) webSocket.close();
      },
      connected(webSocket) {
        clearTimeout(slowness);
        isSubscribing = true;
        // The subscriptions leave first. Once this is answered, the service has them, and tells of what comes next.
        setTimeout(() => webSocket instanceof WebSocket && webSocket.send('{"type":"ping"}'));
      },
      closed(event) {
        clearTimeout(slowness);
        clearTimeout(silence);
        setHearsOfChanges(false);
        // After some codes, such as 1011, the client wouldn't come back. It always does after a `terminate`.
        if (!(event instanceof TerminatedCloseEvent)) socket.terminate();
      },
      ping(isReceived) {
        if (!isReceived) silence = setTimeout(() => socket.terminate(), SILENCE.afterPing);
      },
      pong(isReceived) {
        if (!isReceived) return;
        clearTimeout(silence);
        if (isSubscribing) setHearsOfChanges(true);
        // Not sooner: a service in trouble may accept each websocket and close it at once.
        else failures = 0;
        isSubscribing = false;
      },
    },
    async connectionParams() {
      const [authToken, oktaAuthTokenUuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
      return {
        authToken,
        platform: getPlatform(),
        clientVersion: versionString,
        organizationId: getCurrentOrganizationId() ?? undefined,
        oktaAuthTokenUuid: oktaAuthTokenUuid || undefined,
      };
    },
  });

  /** At once, then after 1, 2, 4 ... 30 s, spread so that not all clients return to a restarted service together. */
  async function retryWait(retries: number) {
    const now = performance.now();
    if (!failures || !retries) deafSince = now;
    // Some networks let no websocket through: for a quarter of an hour, nothing else would tell what others do.
    if (now - deafSince > 60_000) {
      deafSince = now;
      tellOfMissedChanges();
    }
    const seconds = failures && Math.min(2 ** (failures - 1), 30);
    failures += 1;
    await new Promise<void>((resolve) => {
      stopWaiting = resolve;
      setTimeout(resolve, seconds * 1000 * (0.75 + Math.random() / 2));
    });
  }
  function hurry() {
    failures = 0;
    stopWaiting?.();
  }

  /** Somebody signed in or went to another organization, and doesn't wait for what failed before. */
  function terminate() {
    hurry();
    socket.terminate();
  }

  onNetworkChange(({ isInternetReachable }) => isInternetReachable && hurry());
  // The websocket that was left to close may be dead, and then holds up the next one for a minute.
  addAppStateListener(terminate);
  return { ...socket, terminate };
}
