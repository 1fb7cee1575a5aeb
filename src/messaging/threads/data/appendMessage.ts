import type { ApolloCache, Reference } from "@apollo/client";
import { outlastLateAnswers } from "#/data/graphql/lateAnswers";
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
 * Puts a message that the cache knows at the end of a loaded thread, unless it is there already. Only adds a reference:
 * writing the whole query would get slower with every message.
 */
export function appendMessage(
  cache: ApolloCache,
  { field, ...owner }: ThreadPlace,
  { __typename, id }: { __typename?: string; id: number },
): void {
  const thread = cache.identify(owner);
  function append(): void {
    cache.modify<Record<string, { thread?: { data?: readonly Reference[] } } | null>>({
      id: thread,
      fields: {
        [field](held, { toReference }) {
          const added = toReference({ __typename, id });
          if (!held || !("thread" in held)) return held;
          const data = held.thread?.data;
          if (!added || !data || data.some(({ __ref }) => __ref === added.__ref)) return held;
          return { ...held, thread: { ...held.thread, data: [...data, added] } };
        },
      },
    });
  }
  append();
  outlastLateAnswers({ entities: [thread], store: append });
}
