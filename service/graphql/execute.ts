import { type DocumentNode, type ExecutionResult, GraphQLError, execute, parse, validate } from "graphql";
import type { Context } from "../Context";
import { schema } from "./schema";

export interface GraphQLRequest {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

const KEPT_DOCUMENTS = 1000;
const documents = new Map<string, DocumentNode | readonly GraphQLError[]>();

/** Clients send the same few hundred texts again and again: each is parsed and checked once. */
function prepare(query: string): DocumentNode | readonly GraphQLError[] {
  const known = documents.get(query);
  if (known) return known;
  let prepared: DocumentNode | readonly GraphQLError[];
  try {
    const document = parse(query, { maxTokens: 20_000 });
    const errors = validate(schema, document);
    prepared = errors.length > 0 ? errors : document;
  } catch (error) {
    prepared = [error instanceof GraphQLError ? error : new GraphQLError("The query can't be read.")];
  }
  if (documents.size >= KEPT_DOCUMENTS) documents.clear();
  documents.set(query, prepared);
  return prepared;
}

export async function executeRequest(request: GraphQLRequest, context: Context): Promise<ExecutionResult> {
  const document = prepare(request.query);
  if (!("kind" in document)) return { errors: document };
  const result = await execute({
    schema,
    document,
    contextValue: context,
    variableValues: request.variables,
    operationName: request.operationName,
  });
  const organizationId = context.redirectTo;
  if (organizationId === null) return result;
  return { ...result, extensions: { code: "ORGANIZATION_REDIRECT", organizationId } };
}
