import type { IncomingMessage, ServerResponse } from "node:http";
import { HttpError } from "./HttpError";

const JSON_LIMIT = 5_000_000;

/** The whole body; one that is too large is read to its end, so that the refusal reaches the sender. */
export async function readBody(request: IncomingMessage, limit: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    if (!Buffer.isBuffer(chunk)) continue;
    size += chunk.length;
    if (size <= limit) chunks.push(chunk);
    else if (size > limit * 10) throw new HttpError(413, "The request is too large.");
  }
  if (size > limit) throw new HttpError(413, "The request is too large.");
  return Buffer.concat(chunks);
}

export async function readJson(request: IncomingMessage): Promise<unknown> {
  const text = (await readBody(request, JSON_LIMIT)).toString("utf8");
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, "The request is no JSON.");
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export function sendJson(response: ServerResponse, body: unknown, status = 200): void {
  const content = Buffer.from(JSON.stringify(body));
  response.writeHead(status, {
    "content-type": "application/json; charset=utf-8",
    "content-length": content.length,
    "cache-control": "no-store",
  });
  response.end(content);
}

/** The token of a request's authorization header. */
export const bearer = (request: IncomingMessage): string =>
  request.headers.authorization?.replace(/^Bearer\s*/i, "") ?? "";

/** Where the client reaches the service, also through a proxy. */
export function originOf(request: IncomingMessage): string {
  const header = (name: string) => {
    const value = request.headers[name];
    return (Array.isArray(value) ? value[0] : value)?.split(",")[0]?.trim();
  };
  const host = header("x-forwarded-host") ?? header("host") ?? "localhost";
  return `${header("x-forwarded-proto") ?? "http"}://${host}`;
}
