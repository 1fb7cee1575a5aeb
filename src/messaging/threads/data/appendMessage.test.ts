import { ApolloClient, ApolloLink, gql } from "@apollo/client";
import { Subject } from "rxjs";
import { expect, test } from "vitest";
import { createCache } from "#/data/graphql/createCache";
import { lateAnswersLink } from "#/data/graphql/late/lateAnswers";
import { answerWithThread, makeMessage, threadQuery } from "#/data/graphql/threadForTests";
import { appendMessage } from "#/messaging/threads/data/appendMessage";

test.each([
  ["is shown though the thread's first answer lacks it", [], [1, 2], [1, 2, 3]],
  ["stays though the answer to a refresh lacks it", [1, 2], [1, 2], [1, 2, 3]],
  ["is left out though it changes, if older pages hold it", [4, 5], [4, 5], [4, 5]],
  ["has its place among those of the answer", [1, 2], [1, 2, 3, 4], [1, 2, 3, 4]],
])("a message that comes in meanwhile %s", async (_case, held, answered, shown) => {
  const answers = new Subject<ApolloLink.Result>();
  const cache = createCache();
  const client = new ApolloClient({
    cache,
    link: ApolloLink.from([lateAnswersLink, new ApolloLink(() => answers)]),
    defaultOptions: { watchQuery: { errorPolicy: "all" } },
  });
  if (held.length > 0) cache.writeQuery({ query: threadQuery, data: answerWithThread(held) });
  const refresh = client.query({ query: threadQuery, fetchPolicy: "network-only" });
  cache.writeFragment({ fragment: gql("fragment Message on UserTextMessage { id }"), data: makeMessage(3) });
  appendMessage(cache, { __typename: "Conversation", id: 1, field: "messages" }, makeMessage(3));
  answers.next({ data: answerWithThread(answered) });
  answers.complete();
  await refresh;
  expect(cache.readQuery({ query: threadQuery })).toEqual(answerWithThread(shown));
});
