import { gql } from "@apollo/client";

export const threadQuery = gql`
  query {
    conversation(id: 1) {
      id
      messages {
        thread {
          data {
            id
          }
          cursor
        }
      }
    }
  }
`;

export const makeMessage = (id: number) => ({ __typename: "UserTextMessage", id });

/** The answer with these messages, and the cursor that leads to those before them. */
export const answerWithThread = (ids: number[], cursor = "") => ({
  conversation: {
    __typename: "Conversation",
    id: 1,
    messages: {
      __typename: "MessageThread",
      thread: { __typename: "PaginatedMessages", data: ids.map(makeMessage), cursor },
    },
  },
});
