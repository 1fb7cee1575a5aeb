import type { ApolloCache, Reference } from "@apollo/client";
import { modifyLists } from "#/data/graphql/late/lateAnswers";
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";

/** Where the cache holds a thread: in which field of which entity. */
interface ThreadPlace {
  __typename: string;
  id: number;
  field: string;
}

const places = {
  [IUserMessageParentType.Conversation]: { __typename: "Conversation", field: "messages" },
  [IUserMessageParentType.WorkOrder]: { __typename: "WorkOrder", field: "comments" },
  [IUserMessageParentType.Part]: { __typename: "Part", field: "history" },
};

export const getThreadPlace = ({ id, type }: IUserMessageParentInput): ThreadPlace => ({
  ...places[type],
  id,
});

/**
 * Puts a message that the cache knows at its place in a loaded thread, unless it is there already. One that is older than
 * all of them, such as one that somebody has deleted, belongs to a page that isn't loaded. Only adds a reference: writing
 * the whole query would get slower with every message.
 */
export function appendMessage(
  cache: ApolloCache,
  { field, ...owner }: ThreadPlace,
  { __typename, id }: { __typename?: string; id: number },
): void {
  modifyLists(cache, {
    id: cache.identify(owner),
    field,
    change(held: { thread?: { data?: readonly Reference[] } } | null, { toReference, readField }) {
      const added = toReference({ __typename, id });
      if (!held || !("thread" in held)) return held;
      const data = held.thread?.data;
      if (!added || !data || data.some(({ __ref }) => __ref === added.__ref)) return held;
      const place = data.findLastIndex((row) => Number(readField("id", row)) < id) + 1;
      if (place === 0 && data.length > 0) return held;
      return { ...held, thread: { ...held.thread, data: data.toSpliced(place, 0, added) } };
    },
  });
}
