import type { IncomingMessage, ServerResponse } from "node:http";
import type { World } from "../World";
import { handleRest } from "../rest/handleRest";
import { HttpError } from "./HttpError";
import { sendFile, sendPicture, signUpload, storeUpload } from "./files";
import { handleGraphql } from "./graphql";
import { handleIdentity } from "./identity";
import { isRecord, readJson, sendJson } from "./messages";

/** Whether the address belongs to the service; everything else is the web app. */
export async function handleRequest(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  const url = new URL(request.url ?? "/", "http://service");
  const [, part, ...rest] = url.pathname.split("/");
  const path = rest.join("/");
  switch (part) {
    case "api":
      await handleApi(world, path, url, request, response);
      return true;
    case "images":
      sendPicture(world, path, response);
      return true;
    case "static":
      sendPicture(world, "logo-organization", response);
      return true;
    case "identity":
      await handleIdentity(world, path, url, request, response);
      return true;
    case "outside":
      await receive(world, path === "errors" ? "errors" : "analytics", request, response);
      return true;
    case "status.json":
      sendJson(response, world.status);
      return true;
    case "versions.json":
      sendJson(response, world.versions);
      return true;
    default:
      return false;
  }
}

function handleApi(world: World, path: string, url: URL, request: IncomingMessage, response: ServerResponse) {
  const fileKey = path.slice(path.indexOf("/") + 1);
  if (path === "graphql") return handleGraphql(world, request, response);
  if (path === "s3/sign") return signUpload(world, url, request, response);
  if (path.startsWith("uploads/")) return storeUpload(world, fileKey, request, response);
  if (path.startsWith("files/")) return sendFile(world, fileKey, response);
  return handleRest(world, path, url, request, response);
}

/** Analytics events and error reports, one or a batch at a time. */
async function receive(
  world: World,
  kind: "analytics" | "errors",
  request: IncomingMessage,
  response: ServerResponse,
) {
  if (request.method !== "POST") throw new HttpError(405, "Reports are sent with POST.");
  const body = await readJson(request);
  const items: unknown[] = isRecord(body) && Array.isArray(body.batch) ? body.batch : [body];
  for (const item of items) world.received.note(kind, item);
  sendJson(response, {});
}
