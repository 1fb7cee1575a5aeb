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
            parent {
              id
            }
          }
        }
      }
    }
  }
`;

const parent = { __typename: "Conversation", id: 1 };
const makeMessage = (id: number) => ({
  __typename: "UserTextMessage",
  id,
  createdAt: `2026-05-0${id}`,
  parent,
});

const answerWith = (ids: number[]) => ({
  conversation: {
    ...parent,
    messages: {
      __typename: "MessageThread",
      thread: { __typename: "PaginatedMessages", data: ids.map(makeMessage) },
    },
  },
});

test.each([
  ["before an answer without it stays", [1, 2], { isFiltered: false }, [1, 2, 3]],
  ["before an answer without it goes where filters may hide it", [1, 2], { isFiltered: true }, [1, 2]],
  ["before an answer with others stays in its place", [1, 2, 3, 4], { isFiltered: false }, [1, 2, 3, 4]],
])("a message that comes in %s", (_case, answered, options, shown) => {
  const cache = createCache();
  cache.writeQuery({ query, data: answerWith([1, 2]) });
  const fragment = gql`
    fragment Message on UserTextMessage {
      id
      createdAt
      parent {
        id
      }
    }
  `;
  cache.writeFragment({ fragment, data: makeMessage(3) });
  appendMessage(cache, { __typename: "Conversation", id: 1, field: "messages", ...options }, makeMessage(3));
  expect(cache.readQuery({ query })).toEqual(answerWith([1, 2, 3]));
  cache.writeQuery({ query, data: answerWith(answered) });
  expect(cache.readQuery({ query })).toEqual(answerWith(shown));
});
