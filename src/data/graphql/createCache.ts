import { defaultDataIdFromObject, InMemoryCache, type TypePolicies } from "@apollo/client";
import { possibleTypes, typesWithoutId } from "#/data/graphql/cacheRules.generated";

/** The types that an interface or union stands for. */
export function getImplementingTypes(name: string): string[] {
  const types = possibleTypes[name];
  if (!types) throw new Error(`type ${name} is not a valid interface in fragmentTypes`);
  return types;
}

const messageTypes = new Set(getImplementingTypes("IMessage"));

/**
 * Operations ask for different fields of the same permissions, totals or page. Merged, the answer to one keeps what
 * the others hold; replaced, each answer would send the others to the service again.
 */
const typePolicies: TypePolicies = Object.fromEntries(typesWithoutId.map((name) => [name, { merge: true }]));

export const createCache = () =>
  new InMemoryCache({
    possibleTypes,
    typePolicies,
    // One message is one entry, also where two operations name it by different types.
    dataIdFromObject: (object) =>
      object.id && messageTypes.has(object.__typename ?? "")
        ? `ZL_Message:${String(object.id)}`
        : defaultDataIdFromObject(object),
  });
