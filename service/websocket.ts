/*
 * Serves GraphQL subscriptions on the given HTTP server. A connection passes the local check at
 * its upgrade and a token check when the client connects; each operation then looks the session up
 * again and gets its own context.
 */
import type { IncomingMessage, Server } from "node:http";
import { useServer as serveSubscriptions } from "graphql-ws/use/ws";
import { WebSocketServer } from "ws";
import { Context, currentOrganization } from "./Context";
import type { World } from "./World";
import { schema } from "./graphql/schema";
import { isLocalRequest } from "./http/isLocalRequest";
import { isRecord, originOf } from "./http/messages";

/**
 * In bytes; a larger message makes ws close the websocket it came on.
 */
const FRAME_LIMIT = 1_000_000;

/** Subscriptions. The world is asked for anew each time: a reset makes another one. */
export function serveWebsocket(server: Server, getWorld: () => World): WebSocketServer {
  const sockets = new WebSocketServer({
    server,
    path: "/subscriptions",
    maxPayload: FRAME_LIMIT,
    verifyClient: ({ req }: { req: IncomingMessage }) => isLocalRequest(req),
  });
  const signIn = (parameters: Record<string, unknown> | undefined) => {
    const token = parameters?.authToken;
    return typeof token === "string" ? getWorld().findSession(token) : undefined;
  };

  serveSubscriptions(
    {
      schema,
      onConnect: ({ connectionParams }) => {
        // Noted before the token is checked, so refused connections are counted too.
        getWorld().received.note("connections", isRecord(connectionParams) ? connectionParams : {});
        return signIn(connectionParams) !== undefined;
      },
      context: ({ connectionParams, extra }) => {
        // The session may have ended or the world changed since the client connected, so the
        // earlier check isn't enough.
        const world = getWorld();
        const session = signIn(connectionParams);
        if (!session) throw new Error("This session has ended.");
        // "12" becomes 12, while a missing id, 0 or text becomes null, which names no
        // organization.
        const named = Number(connectionParams?.organizationId) || null;
        const organizationId = currentOrganization(world.db, session.userId, named);
        return new Context(world, session, organizationId, originOf(extra.request));
      },
    },
    sockets,
  );
  return sockets;
}
