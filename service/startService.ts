import { createServer } from "node:http";
import { World } from "./World";
import { HttpError } from "./http/HttpError";
import { handleRequest } from "./http/handleRequest";
import { sendJson } from "./http/messages";
import { CODE } from "./rest/signIn";

export interface ServiceOptions {
  /** 0, the default, takes a free one. */
  port?: number;
  /** The folder of the built web app. */
  web?: string;
  /** How many work orders there are at least. */
  orders?: number;
}

export const people = {
  admin: "admin@tidewater.example",
  member: "member@tidewater.example",
  requester: "requester@tidewater.example",
};

export async function startService(options: ServiceOptions = {}) {
  const world = new World(options);
  const server = createServer((request, response) => {
    handleRequest(world, request, response).catch((error: unknown) => {
      if (response.headersSent) return void response.destroy();
      if (!(error instanceof HttpError)) console.error(error);
      const { status, message } =
        error instanceof HttpError ? error : new HttpError(500, "The service has failed.");
      sendJson(response, { error: message }, status);
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(options.port ?? 0, resolve);
  });
  const address = server.address();
  const port = typeof address === "object" && address ? address.port : options.port;

  return {
    url: `http://localhost:${port}`,
    code: CODE,
    people,
    async stop(): Promise<void> {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
