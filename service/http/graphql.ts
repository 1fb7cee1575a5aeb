import type { IncomingMessage, ServerResponse } from "node:http";
import { GraphQLError } from "graphql";
import { Context, currentOrganization } from "../Context";
import type { World } from "../World";
import { executeRequest } from "../graphql/execute";
import { HttpError } from "./HttpError";
import { bearer, isRecord, originOf, readJson, sendJson } from "./messages";
import { noteRequest } from "./noteRequest";

interface Operation {
  query: string;
  operationName: string | null;
  /** Also of a request that doesn't name its only operation. */
  name: string | null;
  variables: Record<string, unknown>;
}

function toOperation(value: unknown): Operation | null {
  if (!isRecord(value) || typeof value.query !== "string") return null;
  const { query, variables } = value;
  const operationName = typeof value.operationName === "string" ? value.operationName : null;
  return {
    query,
    operationName,
    name: operationName ?? nameOf(query),
    variables: isRecord(variables) ? variables : {},
  };
}

const nameOf = (query: string) => /\b(?:query|mutation|subscription)\s+(\w+)/.exec(query)?.[1] ?? null;

const INVALID = { errors: [new GraphQLError("This is no GraphQL request.")] };

/** One request or, from a client that batches, a list of them, answered by a list in the same order. */
export async function handleGraphql(world: World, request: IncomingMessage, response: ServerResponse) {
  if (request.method !== "POST") throw new HttpError(405, "GraphQL requests are sent with POST.");
  const body = await readJson(request);
  const operations = (Array.isArray(body) ? body : [body]).map(toOperation);
  noteRequest(
    world,
    request,
    null,
    operations.flatMap((operation) => operation ?? []),
  );

  const session = world.findSession(bearer(request));
  if (!session) throw new HttpError(401, "You are signed out. Please sign in again.");
  const named = Number(request.headers["x-organization-id"]) || null;

  const results = [];
  for (const operation of operations) {
    if (!operation) {
      results.push(INVALID);
      continue;
    }
    // An operation may have made or left an organization just before.
    const organizationId = currentOrganization(world.db, session.userId, named);
    const context = new Context(world, session, organizationId, originOf(request));
    const fault = world.faults.take(operation.name);
    if (fault?.how === "status") throw new HttpError(fault.status, fault.message ?? "Ordered by a test.");
    if (fault?.how === "cut") return request.socket.destroy();
    if (fault?.how === "hang") await world.faults.hang();
    // The client has given up meanwhile: it is as if the request had never arrived.
    if (fault?.how === "hang" && request.socket.destroyed) return;
    if (fault?.how === "refuse") context.refusal = fault.message ?? "Refused by a test.";
    results.push(
      fault?.how === "error"
        ? { errors: [new GraphQLError(fault.message ?? "Ordered by a test.")] }
        : await executeRequest(operation, context),
    );
  }
  sendJson(response, Array.isArray(body) ? results : results[0]);
}
