// A plugin of the code generator: what the client's cache has to know of the schema.
import { isInterfaceType, isObjectType, isUnionType } from "graphql";

/** Answers of mutations are read once, by who sent the mutation. */
const isAnswer = (type) => type.getInterfaces().some(({ name }) => name === "ISingleEntityMutationResponse");

export function plugin(schema) {
  const types = Object.values(schema.getTypeMap()).filter((type) => !type.name.startsWith("__"));
  const possibleTypes = Object.fromEntries(
    types
      .filter((type) => isInterfaceType(type) || isUnionType(type))
      .map((type) => [type.name, schema.getPossibleTypes(type).map((member) => member.name)]),
  );

  const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
  const typesWithoutId = types
    .filter((type) => isObjectType(type) && !roots.includes(type) && !type.getFields().id && !isAnswer(type))
    .map((type) => type.name);

  return `/** Interfaces and unions with the types that they stand for. */
export const possibleTypes: Record<string, string[]> = ${JSON.stringify(possibleTypes, null, 2)};

/** Their objects can't be told apart; they belong to the object that holds them. */
export const typesWithoutId: string[] = ${JSON.stringify(typesWithoutId, null, 2)};
`;
}
