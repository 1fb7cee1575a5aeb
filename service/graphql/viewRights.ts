import { GraphQLError } from "graphql";
import type { Rights } from "../rules/rights";
import type { Resolvers } from "./resolvers";

type Viewable = {
  [Kind in keyof Rights]: Rights[Kind] extends { view: boolean } ? Kind : never;
}[keyof Rights];

export const NOT_VIEWABLE = "You are not allowed to see this.";

const contents = { meters: "meters", parts: "parts", vendors: "vendors" } as const;

/**
 * The fields that lead to entities, and the right to view them. What stands on a work order or request is seen by
 * whoever sees that.
 */
const NEEDED: Record<string, Record<string, Viewable>> = {
  Query: {
    formTemplate: "procedureTemplates",
    meter: "meters",
    part: "parts",
    tag: "tags",
    vendor: "vendors",
  },
  Organization: {
    ...contents,
    assetTypes: "assetTypes",
    partTypes: "partTypes",
    procedureTemplates: "procedureTemplates",
    tags: "tags",
  },
  Asset: contents,
  Location: contents,
};

/** Refuses those reads to people without the right, so that a screen which forgets its gate doesn't look fine. */
export function enforceViewRights(resolvers: Resolvers): Resolvers {
  for (const [type, rights] of Object.entries(NEEDED)) {
    for (const [field, kind] of Object.entries(rights)) {
      const fields = resolvers[type];
      const resolve = fields?.[field];
      if (!resolve) throw new Error(`Nobody resolves ${type}.${field}.`);
      fields[field] = (source, args, context, info) => {
        if (!context.rights[kind].view) throw new GraphQLError(NOT_VIEWABLE);
        return resolve(source, args, context, info);
      };
    }
  }
  return resolvers;
}
