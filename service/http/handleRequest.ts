import type { IncomingMessage, ServerResponse } from "node:http";
import type { World } from "../World";
import { handleRest } from "../rest/handleRest";
import { HttpError } from "./HttpError";
import { handleGraphql } from "./graphql";
import { isRecord, readJson, sendJson } from "./messages";

/** Each part of the service by the beginning of its address; everything else is the web app. */
export async function handleRequest(world: World, request: IncomingMessage, response: ServerResponse) {
  const url = new URL(request.url ?? "/", "http://service");
  const { pathname } = url;
  if (pathname === "/api/graphql") return handleGraphql(world, request, response);
  if (pathname.startsWith("/api/")) return handleRest(world, pathname.slice(5), url, request, response);
  if (pathname === "/status.json") return sendJson(response, world.status);
  if (pathname === "/versions.json") return sendJson(response, world.versions);
  if (pathname.startsWith("/outside/")) return receive(world, pathname, request, response);
  throw new HttpError(404, "There is nothing here.");
}

async function receive(world: World, pathname: string, request: IncomingMessage, response: ServerResponse) {
  const body = await readJson(request);
  const items = isRecord(body) && Array.isArray(body.batch) ? body.batch : [body];
  for (const item of items)
    world.received.note(pathname === "/outside/errors" ? "errors" : "analytics", item);
  sendJson(response, {});
}
