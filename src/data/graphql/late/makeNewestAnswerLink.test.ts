import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { Subject } from "rxjs";
import { expect, test } from "vitest";
import { makeNewestAnswerLink } from "#/data/graphql/late/makeNewestAnswerLink";

test("a query is shared until something changes; then the newest answer counts for all who wait", () => {
  const requests: Subject<ApolloLink.Result>[] = [];
  const service = new ApolloLink(() => {
    const request = new Subject<ApolloLink.Result>();
    requests.push(request);
    return request;
  });
  const link = ApolloLink.from([makeNewestAnswerLink(), service]);
  const defaultOptions = { watchQuery: { errorPolicy: "all" } } as const;
  const client = new ApolloClient({ link, cache: new InMemoryCache(), defaultOptions });
  const answers: unknown[] = [];
  const run = (text: string, context = {}) =>
    ApolloLink.execute(link, { query: gql(text), context }, { client }).subscribe(({ data }) =>
      answers.push(...Object.values(data ?? {})),
    );

  run("query Status { status }");
  run("query Status { status }");
  expect(requests).toHaveLength(1);

  run("mutation Change { change }");
  requests[1]?.next({ data: { change: 1 } });
  run("query Status { status }");
  requests[2]?.next({ data: { status: "new" } });
  requests[0]?.next({ data: { status: "old" } });
  expect(answers).toEqual([1, "new", "new", "new"]);

  run("query Status { status }");
  run("query Status { status }", { sharesRequest: false });
  expect(requests).toHaveLength(5);
  requests[4]?.next({ data: null, errors: [{ message: "Overloaded" }] });
  requests[3]?.next({ data: { status: "newer" } });
  expect(answers.slice(4)).toEqual(["newer"]);

  run("query Status { status }");
  dispatchEvent(new Event("online"));
  run("query Status { status }");
  requests[6]?.next({ data: { status: "newest" } });
  expect(answers.slice(5)).toEqual(["newest", "newest"]);
});
