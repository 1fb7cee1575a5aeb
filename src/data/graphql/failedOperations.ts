import { type DocumentNode, Kind } from "graphql";

const operations = new WeakMap<object, DocumentNode>();

/** Passes a request on, and keeps in mind which operation its error belongs to. */
export async function noteFailure<Answer>(
  operation: DocumentNode,
  request: Promise<Answer>,
): Promise<Answer> {
  try {
    return await request;
  } catch (error) {
    if (error instanceof Error) operations.set(error, operation);
    throw error;
  }
}

/** For reports. */
export function getFailedOperation(error: unknown): string | undefined {
  const definitions = error instanceof Error ? operations.get(error)?.definitions : undefined;
  for (const definition of definitions ?? [])
    if (definition.kind === Kind.OPERATION_DEFINITION) return definition.name?.value;
  return undefined;
}
