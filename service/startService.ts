/*
 * Runs the sample service on a local HTTP server, with websockets on the same port. A request
 * passes the local check and then goes to the control routes, the request handler or the web
 * files; what is thrown on the way becomes a JSON error if the answer hasn't begun. They share one
 * world, which a reset replaces. Control and the websockets therefore get a function that returns
 * the current world, not the world itself.
 */
import { type IncomingMessage, type ServerResponse, createServer } from "node:http";
import { Control } from "./Control";
import { World } from "./World";
import { HttpError } from "./http/HttpError";
import { WebFiles } from "./http/WebFiles";
import { handleControl } from "./http/control";
import { handleRequest } from "./http/handleRequest";
import { isLocalRequest } from "./http/isLocalRequest";
import { sendJson } from "./http/messages";
import { CODE } from "./rest/signIn";
import { serveWebsocket } from "./websocket";

interface ServiceOptions {
  /** 0, the default, takes a free one. */
  port?: number;
  /** The folder of the built web app. */
  web?: string;
  /** How many work orders there are at least. */
  orders?: number;
  /** Answers `/control`, by which tests change and read anything. */
  control?: boolean;
}

export interface Service {
  url: string;
  /** The one-time code that always works. */
  code: string;
  people: Record<"admin" | "member" | "requester", string>;
  control: Control;
  stop: () => Promise<void>;
}

const people = {
  admin: "admin@tidewater.example",
  member: "member@tidewater.example",
  requester: "requester@tidewater.example",
};

const CONTROL = "/control/";

export async function startService(options: ServiceOptions = {}): Promise<Service> {
  let world = new World(options);
  const webFiles = options.web ? new WebFiles(options.web) : null;

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isLocalRequest(request)) throw new HttpError(403, "The sample service answers its own pages only.");
    const pathname = (request.url ?? "/").split("?")[0] ?? "/";
    if (pathname.startsWith(CONTROL)) {
      if (!options.control) throw new HttpError(404, "There is nothing here.");
      return handleControl(control, pathname.slice(CONTROL.length), request, response);
    }
    // A true result means that the request has been answered; otherwise the path is left to the
    // web files.
    if (await handleRequest(world, request, response)) return;
    if (!webFiles) throw new HttpError(404, "There is nothing here.");
    await webFiles.send(pathname, request, response);
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      // Once the headers have gone, no error answer can follow, so the connection is cut instead.
      if (response.headersSent || response.destroyed) return void response.destroy();
      const isExpected = error instanceof HttpError;
      // Expected errors keep their status and message. Others are logged here, and the client gets
      // a general 500.
      if (!isExpected) console.error(error);
      sendJson(
        response,
        { error: isExpected ? error.message : "The service has failed." },
        isExpected ? error.status : 500,
      );
    });
  });
  // Longer than browsers keep a connection: a request on one that has just been closed here would fail.
  server.keepAliveTimeout = 310_000;
  // A port that is already in use, for example, rejects the start instead of raising an unhandled
  // error event.
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(options.port ?? 0, "127.0.0.1", resolve);
  });
  const sockets = serveWebsocket(server, () => world);
  const cutWebsockets = () => {
    for (const socket of sockets.clients) socket.terminate();
  };
  const address = server.address();
  // With port 0, the real port is known only from the address after listening.
  const url = `http://localhost:${typeof address === "object" && address ? address.port : options.port}`;

  const reset = () => {
    // Held requests wait on the old world's faults, so they must be let go before the variable
    // points to the new one.
    world.faults.release();
    world = new World(options);
    cutWebsockets();
  };
  const control = new Control(
    () => world,
    () => url,
    cutWebsockets,
    reset,
  );

  return {
    url,
    code: CODE,
    people,
    control,
    async stop() {
      world.faults.release();
      // server.close waits for open connections, and closeAllConnections leaves upgraded ones
      // alone, so the websockets are cut separately.
      cutWebsockets();
      sockets.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
