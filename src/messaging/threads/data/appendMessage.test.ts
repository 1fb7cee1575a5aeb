import { gql } from "@apollo/client";
import { expect, test } from "vitest";
import { createCache } from "#/data/graphql/createCache";
import { appendMessage } from "#/messaging/threads/data/appendMessage";

const query = gql`
  query {
    conversation(id: 1) {
      id
      messages {
        thread {
          data {
            id
            createdAt
          }
        }
      }
    }
  }
`;

const makeMessage = (id: number) => ({ __typename: "UserTextMessage", id, createdAt: `2026-05-0${id}` });

const answerWith = (ids: number[]) => ({
  conversation: {
    __typename: "Conversation",
    id: 1,
    messages: {
      __typename: "MessageThread",
      thread: { __typename: "PaginatedMessages", data: ids.map(makeMessage) },
    },
  },
});

test.each([
  ["stays", { isFiltered: false }, [1, 2, 3]],
  ["goes where filters may hide it", { isFiltered: true }, [1, 2]],
])("a message that comes in before an answer without it %s", (_case, options, shown) => {
  const cache = createCache();
  cache.writeQuery({ query, data: answerWith([1, 2]) });
  const fragment = gql`
    fragment Message on UserTextMessage {
      id
      createdAt
    }
  `;
  cache.writeFragment({ fragment, data: makeMessage(3) });
  appendMessage(cache, { __typename: "Conversation", id: 1, field: "messages", ...options }, makeMessage(3));
  expect(cache.readQuery({ query })).toEqual(answerWith([1, 2, 3]));
  cache.writeQuery({ query, data: answerWith([1, 2]) });
  expect(cache.readQuery({ query })).toEqual(answerWith(shown));
});
