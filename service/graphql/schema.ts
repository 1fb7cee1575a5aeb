import { readFileSync } from "node:fs";
import { join } from "node:path";
import {
  GraphQLError,
  type GraphQLObjectType,
  GraphQLScalarType,
  buildSchema,
  isInterfaceType,
  isObjectType,
  isScalarType,
} from "graphql";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { AttachmentRow, MessageRow } from "../data/rows";
import { resolvers } from "../resolvers/all";
import { isUserMessage } from "../resolvers/messageThreads";
import type { Resolvers } from "./resolvers";

const SDL = readFileSync(join(import.meta.dirname, "../../api/schema.graphql"), "utf8");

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
  if (isInterfaceType(type))
    for (const each of schema.getPossibleTypes(type)) attach(each, typeResolvers, true);
  else if (isObjectType(type)) attach(type, typeResolvers, false);
  else throw new Error(`The schema has no type ${typeName}.`);
}

/** What is resolved for an interface holds for all of its types that have the field. */
function attach(type: GraphQLObjectType, typeResolvers: Resolvers[string], isShared: boolean): void {
  const fields = type.getFields();
  for (const [name, resolve] of Object.entries(typeResolvers)) {
    const field = fields[name];
    if (!field && isShared) continue;
    if (!field) throw new Error(`The schema has no field ${type.name}.${name}.`);
    if (type.name === "Subscription") field.subscribe = resolve;
    else field.resolve = resolve;
  }
}

/** Rows of these kinds say themselves what they are; everything else carries its type's name. */
const attachment = schema.getType("IAttachment");
if (isInterfaceType(attachment)) {
  attachment.resolveType = ({ mimeType }: AttachmentRow) =>
    isImageMime(mimeType) ? "ImageAttachment" : "FileAttachment";
}
const message = schema.getType("IMessage");
// Only texts say that they were deleted: a picture or a file leaves one behind.
if (isInterfaceType(message))
  message.resolveType = (row: MessageRow) =>
    isUserMessage(row) && row.deletedAt !== null ? "UserTextMessage" : row.type;
