import type { IncomingMessage } from "node:http";
import type { ReceivedOperation } from "../Received";
import type { World } from "../World";

export function noteRequest(
  world: World,
  request: IncomingMessage,
  body: unknown,
  operations: readonly ReceivedOperation[] = [],
): void {
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(request.headers)) headers[name] = String(value);
  world.received.note("requests", {
    at: world.clock.iso(),
    method: request.method ?? "",
    path: request.url ?? "",
    headers,
    operations: operations.map(({ name, variables }) => ({ name, variables })),
    body,
  });
}
