import { readFileSync } from "node:fs";
import { GraphQLError, GraphQLScalarType, buildSchema, isObjectType, isScalarType } from "graphql";
import { resolvers } from "../resolvers/all";

const SDL = readFileSync(new URL("../../api/schema.graphql", import.meta.url), "utf8");

/** Clients mark cached lists with it; the hosted service never sees it, but documents as written carry it. */
const CLIENT_DIRECTIVE = "directive @connection(key: String!, filter: [String!]) on FIELD";

export const schema = buildSchema(`${SDL}\n${CLIENT_DIRECTIVE}`, { assumeValidSDL: true, noLocation: true });

function toInstant(value: unknown): string {
  const time = typeof value === "string" ? Date.parse(value) : Number.NaN;
  if (Number.isNaN(time)) throw new GraphQLError(`${JSON.stringify(value)} is no date and time.`);
  return new Date(time).toISOString();
}

const dateTime = schema.getType("DateTime");
if (isScalarType(dateTime)) {
  const { parseValue, parseLiteral } = new GraphQLScalarType({ name: "DateTime", parseValue: toInstant });
  Object.assign(dateTime, { parseValue, parseLiteral });
}

for (const [typeName, typeResolvers] of Object.entries(resolvers)) {
  const type = schema.getType(typeName);
  if (!isObjectType(type)) throw new Error(`The schema has no type ${typeName}.`);
  const fields = type.getFields();
  for (const [name, resolve] of Object.entries(typeResolvers)) {
    const field = fields[name];
    if (!field) throw new Error(`The schema has no field ${typeName}.${name}.`);
    if (typeName === "Subscription") field.subscribe = resolve;
    else field.resolve = resolve;
  }
}
