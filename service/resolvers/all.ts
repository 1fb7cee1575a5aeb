import type { Resolvers } from "../graphql/resolvers";
import { organizationResolvers } from "./organization";
import { signedInResolvers } from "./signedIn";

const areas: Resolvers[] = [signedInResolvers, organizationResolvers];

function merge(): Resolvers {
  const all: Resolvers = {};
  for (const area of areas) {
    for (const [type, fields] of Object.entries(area)) {
      const known = (all[type] ??= {});
      for (const [name, resolve] of Object.entries(fields)) {
        if (known[name]) throw new Error(`Two areas resolve ${type}.${name}.`);
        known[name] = resolve;
      }
    }
  }
  return all;
}

export const resolvers = merge();
