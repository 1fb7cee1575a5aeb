import { ApolloClient, ApolloLink, gql, type TypedDocumentNode } from "@apollo/client";
import { Subject } from "rxjs";
import { expect, test, vi } from "vitest";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import { createCache } from "#/data/graphql/createCache";
import { lateAnswersLink, madeOf } from "#/data/graphql/late/lateAnswers";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";

const pump = (status: string) => ({ __typename: "WorkOrder", id: 1, status });

function connect() {
  const requests: Subject<ApolloLink.Result>[] = [];
  const service = new ApolloLink(() => {
    const request = new Subject<ApolloLink.Result>();
    requests.push(request);
    return request;
  });
  const client = new ApolloClient({
    cache: createCache(),
    link: ApolloLink.from([lateAnswersLink, service]),
    defaultOptions: { watchQuery: { errorPolicy: "all" } },
  });
  const answer = (index: number, data: Record<string, unknown>, errors?: { message: string }[]) => {
    requests[index]?.next({ data, errors });
    requests[index]?.complete();
  };
  return { client, requests, answer };
}

test("changes outlast the answer to a refresh that was sent before them", async () => {
  const { client, requests, answer } = connect();
  const query = gql("query { workOrder { id title status } }");
  const refresh = () => client.query({ query, fetchPolicy: "network-only" });

  const early = refresh();
  const change = client.mutate({ mutation: gql("mutation { start { workOrder { id status } } }") });
  await expect.poll(() => requests.length).toBe(2);
  answer(1, { start: { __typename: "Answer", workOrder: pump("IN_PROGRESS") } });
  await change;
  const events = client.subscribe({ query: gql("subscription { news { id title } }") }).subscribe(() => {});
  requests[2]?.next({ data: { news: { __typename: "WorkOrder", id: 1, title: "Urgent" } } });
  answer(0, { workOrder: { ...pump("OPEN"), title: "Pump" } });
  expect((await early).data).toMatchObject({ workOrder: { title: "Urgent", status: "IN_PROGRESS" } });
  events.unsubscribe();

  const later = refresh();
  answer(3, { workOrder: { ...pump("DONE"), title: "Pump" } });
  expect((await later).data).toMatchObject({ workOrder: { status: "DONE" } });
  expect(client.cache.extract()).not.toHaveProperty("ROOT_MUTATION");
});

const row = (id: number) => ({ __typename: "WorkOrder", id });

const organization = (...ids: number[]) => ({
  organization: { __typename: "Organization", id: 7, workOrders: ids.map(row) },
});

test("a row that was listed meanwhile outlasts the answer, and stands there once", async () => {
  const { client, requests, answer } = connect();
  const query = gql("query { organization { id workOrders { id } } }");
  client.writeQuery({ query, data: organization(1) });
  const lists = { owner: { __typename: "Organization", id: 7 }, field: "workOrders" };
  async function listDuringRefresh(id: number, ...answered: number[]) {
    const refresh = client.query({ query, fetchPolicy: "network-only" });
    client.writeFragment({ fragment: gql("fragment Row on WorkOrder { id }"), data: row(id) });
    addToCachedLists(client.cache, row(id), lists);
    answer(requests.length - 1, organization(...answered));
    await refresh;
    return client.readQuery({ query });
  }
  expect(await listDuringRefresh(2, 1)).toEqual(organization(2, 1));
  expect(await listDuringRefresh(3, 1, 2, 3)).toEqual(organization(1, 2, 3));

  // Somebody deletes it again, and an answer comes late that doesn't hold the list.
  const slow = client.query({ query: gql("query { organization { id name } }") });
  expect(await listDuringRefresh(4, 1)).toEqual(organization(4, 1));
  const refresh = client.query({ query, fetchPolicy: "network-only" });
  answer(requests.length - 1, organization(1));
  await refresh;
  answer(2, { organization: { __typename: "Organization", id: 7, name: "Harbour" } });
  await slow;
  expect(client.readQuery({ query })).toEqual(organization(1));
});

test("a late answer stands where a change has failed", async () => {
  const { client, requests, answer } = connect();
  const query = gql("query { workOrder { id status } }");
  const refresh = client.query({ query });
  const change = client.mutate({ mutation: gql("mutation { start { workOrder { id status } } }") });
  await expect.poll(() => requests.length).toBe(2);
  const broken = { start: { __typename: "Answer", workOrder: { ...pump("OPEN"), status: null } } };
  answer(1, broken, [{ message: "Overloaded" }]);
  await expect(change).rejects.toThrow("Overloaded");
  answer(0, { workOrder: pump("OPEN") });
  expect((await refresh).data).toEqual({ workOrder: pump("OPEN") });
});

test.each([
  ["without its entity", "part", { __typename: "Part", id: 1 }],
  ["with other fields of its entity", "workOrder", { __typename: "WorkOrder", id: 1 }],
])("a change stays outdated when an answer %s comes late", async (_name, field, entity) => {
  const { client, requests, answer } = connect();
  const query = gql("query { workOrder { id status } }");
  const slow = client.query({ query: gql(`query { ${field} { id } }`) });
  const change = client.mutate({ mutation: gql("mutation { start { workOrder { id status } } }") });
  await expect.poll(() => requests.length).toBe(2);
  answer(1, { start: { __typename: "Answer", workOrder: pump("IN_PROGRESS") } });
  await change;
  const refresh = client.query({ query, fetchPolicy: "network-only" });
  answer(2, { workOrder: pump("DONE") });
  await refresh;
  answer(0, { [field]: entity });
  await slow;
  expect(client.readQuery({ query })).toEqual({ workOrder: pump("DONE") });
});

test("what comes after a newer answer stays, too, when an older one comes last", async () => {
  const { client, requests, answer } = connect();
  const query = gql("query { organization { id workOrder { id status } } }");
  const organization = { __typename: "Organization", id: 7 };
  const slow = client.query({ query: gql("query { organization { id } }") });
  const events = client.subscribe({ query: gql("subscription { news { id status } }") }).subscribe(() => {});
  await expect.poll(() => requests.length).toBe(2);
  requests[1]?.next({ data: { news: pump("OPEN") } });
  const refresh = client.query({ query });
  answer(2, { organization: { ...organization, workOrder: pump("IN_PROGRESS") } });
  await refresh;
  requests[1]?.next({ data: { news: pump("DONE") } });
  answer(0, { organization });
  await slow;
  expect(client.readQuery({ query })).toMatchObject({ organization: { workOrder: pump("DONE") } });
  events.unsubscribe();
});

test("changes outlast a further page of a list that was asked for before them", async () => {
  const { client, requests, answer } = connect();
  const query: TypedDocumentNode<{ workOrders: object[] }> = gql(
    "query ($cursor: Int) { workOrders(cursor: $cursor) { id status } }",
  );
  const list = client.watchQuery({ query });
  const shown = list.subscribe(() => {});
  answer(0, { workOrders: [{ ...pump("OPEN"), id: 7 }] });
  await expect.poll(() => list.getCurrentResult().data).toBeDefined();
  const more = list.fetchMore({
    variables: { cursor: 7 },
    updateQuery: (held, { fetchMoreResult }) =>
      madeOf(fetchMoreResult, {
        workOrders: [...(held.workOrders ?? []), ...fetchMoreResult.workOrders],
      }),
  });
  const change = client.mutate({ mutation: gql("mutation { start { workOrder { id status } } }") });
  await expect.poll(() => requests.length).toBe(3);
  answer(2, { start: { __typename: "Answer", workOrder: pump("IN_PROGRESS") } });
  await change;
  answer(1, { workOrders: [pump("OPEN")] });
  await more;
  expect(client.readQuery({ query })).toMatchObject({ workOrders: [{ id: 7 }, { status: "IN_PROGRESS" }] });
  shown.unsubscribe();
});

test.each(["updatedAt", "filledAt"])(
  "screens ask again where an older answer takes back more than %s",
  async (time) => {
    const { client, requests, answer } = connect();
    const ask = vi.fn<() => void>();
    const stopListening = onMissedChanges(ask);
    async function change(at: string, state: { status?: string } = {}) {
      const fields = Object.keys({ id: 1, [time]: at, ...state }).join(" ");
      const changed = client.mutate({ mutation: gql(`mutation { change { workOrder { ${fields} } } }`) });
      const workOrder = { __typename: "WorkOrder", id: 1, [time]: at, ...state };
      answer(requests.length - 1, { change: { __typename: "Answer", workOrder } });
      await changed;
    }
    await change("2026-01-02", { status: "DONE" });
    await change("2026-01-01");
    await change("2026-01-03");
    expect(ask).not.toHaveBeenCalled();
    await change("2026-01-02", { status: "OPEN" });
    expect(ask).toHaveBeenCalledOnce();
    stopListening();
  },
);
