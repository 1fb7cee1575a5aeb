import type { GraphQLFieldResolver, GraphQLObjectType } from "graphql";
import type { Context } from "../Context";

type AnyResolver = NonNullable<ReturnType<GraphQLObjectType["getFields"]>[string]["resolve"]>;

/** By type, then by field. A field without one is read from the value itself. */
export type Resolvers = Record<string, Record<string, AnyResolver>>;

/** Says what the resolvers of one type are given. */
export const fields = <Source>(
  resolvers: Record<string, GraphQLFieldResolver<Source, Context>>,
): Record<string, AnyResolver> => resolvers;
