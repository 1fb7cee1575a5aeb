import {
  defaultDataIdFromObject,
  type FieldMergeFunction,
  type Reference,
  type TypePolicies,
  type TypePolicy,
} from "@apollo/client";
import { possibleTypes, typesWithoutId } from "#/data/graphql/cacheRules.generated";
import { LateAnswersCache } from "#/data/graphql/late/lateAnswers";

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

/**
 * Lists that put unread work orders first hold a copy of this flag, under the key of a `@connection`, so that a work
 * order keeps its place when somebody reads it. By itself the cache heeds such a key only on fields with arguments.
 */
const WorkOrder: TypePolicy = { fields: { isUnreadForMe: { keyArgs: ["@connection", ["key"]] } } };

/** Pickers put first what belongs to one asset or location. For the next one, other parts and meters are relevant. */
const PickedFor: TypePolicy = {
  fields: {
    isRelevantToSortableColumn: { keyArgs: (_, { variables }) => JSON.stringify(variables?.sortBy) },
  },
};

interface MessagePage {
  data?: readonly Reference[] | null;
}

/**
 * A thread asks for its newest page again whenever the app comes back. The older pages stay in front of it, with their
 * way to the next one: somebody may be reading them.
 */
const mergeNewestPage: FieldMergeFunction<MessagePage | null, MessagePage | null> = (
  held,
  fresh,
  { mergeObjects },
) => {
  if (!held || !fresh) return fresh;
  const [first] = fresh.data ?? [];
  const place = held.data?.findIndex(({ __ref }) => __ref === first?.__ref) ?? -1;
  if (place < 1) return mergeObjects(held, fresh);
  return { ...held, data: [...(held.data ?? []).slice(0, place), ...(fresh.data ?? [])] };
};

const MessageThread: TypePolicy = { merge: true, fields: { thread: { merge: mergeNewestPage } } };

/**
 * A newer service sends messages, and pieces of their texts, of kinds that this version doesn't know. The cache would drop
 * what was asked of every kind.
 */
const withNewerKinds = {
  ...possibleTypes,
  IMessage: [...messageTypes, "\\w+Message\\d*"],
  IIToken: [...getImplementingTypes("IIToken"), "\\w+Token"],
};

export const createCache = () =>
  new LateAnswersCache({
    possibleTypes: withNewerKinds,
    typePolicies: { ...typePolicies, MessageThread, WorkOrder, Part: PickedFor, Meter: PickedFor },
    dataIdFromObject(object) {
      // A planned occurrence has the id of the work order that it repeats. Queries call it `originalId`, but the cache
      // would recognize it behind the alias, and take the two for one.
      if ("originalId" in object) return undefined;
      // One message is one entry, also where two operations name it by different types.
      return object.id && messageTypes.has(object.__typename ?? "")
        ? `ZL_Message:${String(object.id)}`
        : defaultDataIdFromObject(object);
    },
  });
