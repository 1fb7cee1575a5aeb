// @vitest-environment node
import { fileURLToPath } from "node:url";
import {
  type GraphQLInputType,
  Kind,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isInputType,
  isListType,
  isNonNullType,
  print,
  typeFromAST,
} from "graphql";
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { type ClientOperation, readClientOperations } from "./clientOperations";
import { schema } from "./graphql/schema";
import { NOT_VIEWABLE } from "./graphql/viewRights";
import { type Service, startService } from "./startService";

/**
 * Resolved from this file's own place, so it doesn't matter in which folder the tests are started.
 */
const source = fileURLToPath(new URL("../src", import.meta.url));
/**
 * Only queries are run. The tests share one service and nothing resets it between them, so
 * operations that write would disturb the later ones.
 */
const queries = readClientOperations([source]).filter(({ definition }) => definition.operation === "query");

let service: Service;
/**
 * Ids of existing rows under the lower-case name of their type, as variablesOf looks them up.
 */
const ids = new Map<string, number>();

beforeAll(async () => {
  service = await startService();
  const { db } = service.control.getWorld();
  const [organization] = db.organizations.all();
  const organizationId = organization?.id ?? 0;
  // The first row of the first organization stands for its type. A table with no row there leaves
  // no id, and sample then falls back to 1 or an empty list.
  for (const table of db.tables) {
    const [row] = table.of(organizationId);
    if (row) ids.set(table.typename.toLowerCase(), row.id);
  }
});
afterAll(() => service.stop());

/** The least that a variable of this type takes. */
function sample(type: GraphQLInputType, id: number | undefined): unknown {
  if (isNonNullType(type)) return sample(type.ofType, id);
  if (isListType(type)) return id === undefined ? [] : [id];
  if (isEnumType(type)) return type.getValues()[0]?.name;
  if (isInputObjectType(type)) {
    // Optional fields are left out. The required ones get no id, since it belongs to the variable
    // as a whole and not to its fields.
    const needed = Object.values(type.getFields()).filter((field) => isNonNullType(field.type));
    return Object.fromEntries(needed.map((field) => [field.name, sample(field.type, undefined)]));
  }
  const values: Record<string, unknown> = { Int: id ?? 1, Boolean: true, Float: 1 };
  // Every other scalar, String among them, gets the present time as text, which also suits a date.
  return values[getNamedType(type).name] ?? new Date().toISOString();
}

function variablesOf({ definition }: ClientOperation): Record<string, unknown> {
  const [root] = definition.selectionSet.selections;
  const rootName = root?.kind === Kind.FIELD ? root.name.value : "";
  const variables: Record<string, unknown> = {};
  for (const { variable, type } of definition.variableDefinitions ?? []) {
    const name = variable.name.value;
    // Finds the type that an id belongs to: assetId and assetIds give "asset", while a bare id
    // takes the name of the query's first field, with a final s cut off.
    const named = /^(?:id|ids)$/.test(name) ? rootName.replace(/s$/, "") : name.replace(/Ids?$/, "");
    const inputType = typeFromAST(schema, type);
    // Variables that may be null are left out, so each query runs with the least it needs.
    if (isInputType(inputType) && isNonNullType(inputType))
      variables[name] = sample(inputType, ids.get(named.toLowerCase()));
  }
  return variables;
}

describe.each(["admin", "member", "requester"] as const)("answers the %s", (person) => {
  test.each(queries.map((operation) => [operation.name, operation] as const))("%s", async (_, operation) => {
    const request = { query: print(operation.document), variables: variablesOf(operation) };
    const { errors } = await service.control.act({ email: service.people[person] }, request);
    // Requesters may not view everything; what they are refused, access.test.ts says.
    const faults = errors?.filter(({ message }) => person !== "requester" || message !== NOT_VIEWABLE);
    // Without errors the list is undefined, which counts as no faults. Comparing with an empty
    // list shows the messages when the test fails.
    expect(faults ?? []).toEqual([]);
  });
});
