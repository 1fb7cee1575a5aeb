import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { WebSocket, WebSocketServer } from "ws";
import { setCurrentEndpoints } from "#/config/endpoints";
import { createSocket } from "#/data/graphql/createSocket";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";

let server: WebSocketServer;
let connections: number;
/** Whether the service closes each websocket before it has accepted it, or right after. */
let closes: "before" | "after" | undefined;
let accept: Promise<void> | undefined;

beforeEach(() => {
  connections = 0;
  server = new WebSocketServer({ port: 0 });
  server.on("connection", (connection) => {
    connections += 1;
    if (closes === "before") connection.close(4403);
    connection.on("message", async (message) => {
      if (String(message).includes("ping")) return connection.send('{"type":"pong"}');
      if (!String(message).includes("connection_init")) return;
      await accept;
      connection.send('{"type":"connection_ack"}');
      if (closes === "after") connection.close(1011);
    });
  });
  vi.stubGlobal("WebSocket", WebSocket);
  const { port } = server.address() as AddressInfo;
  setCurrentEndpoints({ ws: `http://localhost:${port}` });
});
afterEach(() => {
  vi.useRealTimers();
  server.close();
});

const subscribe = (socket: ReturnType<typeof createSocket>) =>
  socket.subscribe({ query: "subscription { a }" }, { next() {}, error() {}, complete() {} });

test("after each connection, also the first, the app asks for what it may have missed", async () => {
  closes = undefined;
  const ask = vi.fn<() => void>();
  onMissedChanges(ask);
  const socket = createSocket();
  const stop = subscribe(socket);
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  for (const connection of server.clients) connection.close(1011);
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  stop();
});

test("where no websocket gets through, the app asks every minute or two", async () => {
  vi.useFakeTimers();
  class RefusedWebSocket {
    onclose?: (event: CloseEvent) => void;
    constructor() {
      setTimeout(() => this.onclose?.(new CloseEvent("close", { code: 1006 })));
    }
    close() {}
  }
  vi.stubGlobal("WebSocket", RefusedWebSocket);
  const ask = vi.fn<() => void>();
  onMissedChanges(ask);
  const stop = subscribe(createSocket());
  await vi.advanceTimersByTimeAsync(20 * 60_000);
  expect(ask.mock.calls.length).toBeGreaterThanOrEqual(10);
  expect(ask.mock.calls.length).toBeLessThanOrEqual(20);
  stop();
});

test.each(["before", "after"] as const)(
  "a service that closes each websocket %s accepting it is left in peace, until somebody signs in",
  async (moment) => {
    closes = moment;
    const socket = createSocket();
    const stop = subscribe(socket);
    await vi.waitFor(() => expect(connections).toBe(3), { timeout: 3000 });
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(connections).toBe(3);
    stop();

    closes = undefined;
    socket.terminate();
    const stopNext = subscribe(socket);
    await vi.waitFor(() => expect(connections).toBe(4), { timeout: 2000 });
    stopNext();
  },
);

test("a websocket that was accepted late isn't given up", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  closes = undefined;
  let acceptNow: (() => void) | undefined;
  accept = new Promise((resolve) => (acceptNow = resolve));
  const socket = createSocket();
  const events: string[] = [];
  for (const event of ["opened", "pong", "connected", "closed"] as const)
    socket.on(event, () => events.push(event));
  const stop = subscribe(socket);
  await vi.waitFor(() => expect(events).toEqual(["opened"]));
  // The app has asked meanwhile whether anybody is there.
  vi.advanceTimersByTime(21_000);
  await vi.waitFor(() => expect(events).toEqual(["opened", "pong"]));
  acceptNow?.();
  await vi.waitFor(() => expect(events).toEqual(["opened", "pong", "connected"]));
  vi.advanceTimersByTime(19_500);
  expect(events).toEqual(["opened", "pong", "connected"]);
  stop();
});
