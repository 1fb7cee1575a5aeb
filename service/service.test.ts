// @vitest-environment node
import { once } from "node:events";
import { connect } from "node:net";
import { createClient } from "graphql-ws";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { WebSocket } from "ws";
import { signInForTest } from "./signInForTest";
import { type Service, startService } from "./startService";

/**
 * One service runs for the whole suite, on a free port and without the /control routes, as no
 * options are passed. Tests change it through service.control, in the same process.
 */
let service: Service;
beforeAll(async () => {
  service = await startService();
});
// The server keeps running while its world is replaced, so requests noted and faults set by one
// test don't reach the next. Open websockets are cut as well.
beforeEach(() => service.control.reset());
afterAll(() => service.stop());

/**
 * It has no operation name, so a fault set for "Named" doesn't touch it.
 */
const ME = "{ me { firstName } }";
/**
 * All three variables are nullable, so {} asks for the list without a filter, page or order.
 */
const TITLES = `query ($filters: WorkOrderQueryFilters, $pagination: PaginationInput, $sortBy: WorkOrderQuerySorters) {
  me { organization { workOrders(filters: $filters, pagination: $pagination, sortBy: $sortBy) {
    cursor hasMore data { id title } } } } }`;

interface Titles {
  me: {
    organization: { workOrders: { cursor: string; hasMore: boolean; data: { id: number; title: string }[] } };
  };
}

async function listWorkOrders(client: Awaited<ReturnType<typeof signInForTest>>, variables = {}) {
  const { data, errors } = await client.ask<Titles>(TITLES, variables);
  // A failing query shows its own message here rather than a type error further on.
  if (!data) throw new Error(errors?.[0]?.message);
  return data.me.organization.workOrders;
}

test("a batch is answered in its order, each request on its own", async () => {
  const { post } = await signInForTest(service, service.people.admin);
  // Two good requests enclose an unknown field, an unclosed query and a bare number. The good one
  // at the end shows that a bad neighbour doesn't stop the batch.
  const answer = await post([{ query: ME }, { query: "{ nothing }" }, { query: "{ me {" }, 7, { query: ME }]);
  const results = await answer.json();
  // A request refused before execution has no data key at all, so the presence of that key tells
  // the two kinds apart.
  expect(results.map((result: object) => ("data" in result ? "data" : "errors"))).toEqual([
    "data",
    "errors",
    "errors",
    "errors",
    "data",
  ]);
});

// post sends strings as they are, so these bodies arrive unserialized. The last one is valid JSON
// of 6,000,002 characters with its quotes, so only its size can be refused.
test.each([
  ["no JSON", "{", 400],
  ["nothing that could be a request", "null", 200],
  ["too much", `"${"x".repeat(6_000_000)}"`, 413],
])("survives %s", async (_, body, status) => {
  const { post } = await signInForTest(service, service.people.member);
  expect((await post(body)).status).toBe(status);
  // An ordinary request afterwards shows that neither the service nor the session has suffered
  // from the bad body.
  expect((await post({ query: ME })).status).toBe(200);
});

test("knows nobody without a token, and refuses wrong codes", async () => {
  // Sent with fetch directly, because post would add the authorization header.
  const answer = await fetch(`${service.url}/api/graphql`, {
    method: "POST",
    body: JSON.stringify({ query: ME }),
  });
  expect(answer.status).toBe(401);
  const body = JSON.stringify({ credential: service.people.admin, code: "000000" });
  const refused = await fetch(`${service.url}/api/code/verify`, { method: "POST", body });
  expect([refused.status, await refused.json()]).toEqual([401, { error: expect.stringContaining("wrong") }]);
});

test("a session outlives a restart, but not its end", async () => {
  const { token, post } = await signInForTest(service, service.people.member);
  // The world is replaced, yet the token issued before must still be accepted; the logout below is
  // what ends it.
  service.control.reset();
  expect((await post({ query: ME })).status).toBe(200);
  const headers = { authorization: `Bearer ${token}` };
  await fetch(`${service.url}/api/auth/logout`, { method: "POST", headers });
  expect((await post({ query: ME })).status).toBe(401);
});

test("sends people to the organization that something belongs to, unless they aren't in it", async () => {
  const query = "query ($id: Int!) { workOrder(id: $id) { title } }";
  const { people } = service;
  const admin = await signInForTest(service, people.admin);
  const me = await admin.ask<{ me: { organizations: { id: number }[] } }>("{ me { organizations { id } } }");
  // This has to be another organization than the one a request without the header falls to, or
  // there would be no redirect below. With the fallback 0, ask would send no header.
  const second = me.data?.me.organizations[1]?.id ?? 0;
  const list = await admin.ask<Titles>(TITLES, {}, second);
  const id = list.data?.me.organization.workOrders.data[0]?.id;

  // Without the header the admin gets null and the id of the organization to switch to; with it,
  // the same work order gives its title.
  expect(await admin.ask(query, { id })).toMatchObject({
    data: { workOrder: null },
    extensions: { code: "ORGANIZATION_REDIRECT", organizationId: second },
  });
  expect(await admin.ask(query, { id }, second)).toMatchObject({
    data: { workOrder: { title: expect.any(String) } },
  });
  const member = await signInForTest(service, people.member);
  // toEqual leaves no room for extensions: somebody outside the organization gets a bare null,
  // with no hint that the work order exists elsewhere.
  expect(await member.ask(query, { id })).toEqual({ data: { workOrder: null } });
});

test("pages go on after the last row, also when new rows have come", async () => {
  const client = await signInForTest(service, service.people.admin);
  const sortBy = { sorters: [{ column: "CREATED_AT", direction: "DESC" }] };
  // Read before the new row exists, so this is the list that the two pages together must equal.
  const all = await listWorkOrders(client, { sortBy });
  const first = await listWorkOrders(client, { sortBy, pagination: { limit: 5 } });
  // With the newest first, this row lands ahead of the first page. Paging by an offset of 5 would
  // now repeat the fifth row, while the cursor goes on after it.
  await client.ask(`mutation { createWorkOrder(input: { workOrder: { title: "New" } }) { success } }`);
  // The limit must cover all that is left, or hasMore would still be true.
  const rest = await listWorkOrders(client, { sortBy, pagination: { cursor: first.cursor, limit: 100 } });
  expect([first.hasMore, rest.hasMore]).toEqual([true, false]);
  expect([...first.data, ...rest.data]).toEqual(all.data);
});

test.each([
  ["people", { assignees: [] }, "Paint the corridor of the first floor"],
  ["text, whatever its case", { searchQuery: "COOLANT" }, "Coolant pump 3 is leaking at the shaft seal"],
  [
    "what is not wanted",
    { not: { statuses: ["OPEN", "DONE", "ON_HOLD"] }, priorities: ["HIGH"] },
    "Coolant pump 3",
  ],
  ["findings", { formFlagsFails: "FLAGS_ONLY" }, "Inspect the feed pump"],
  ["rhythm", { type: ["PROACTIVE"], isOverdue: false, searchQuery: "pool" }, "Clean the pool filter"],
])("filters by %s", async (_, filters, expected) => {
  const { data } = await listWorkOrders(await signInForTest(service, service.people.admin), { filters });
  expect(data.map(({ title }) => title)).toContainEqual(expect.stringContaining(expected));
  // An unfiltered list could contain the expected title too, so the bound checks that the filter
  // really narrows the list.
  expect(data.length).toBeLessThan(10);
});

test("a subscription tells what others change, and the client comes back after a cut", async () => {
  const { control, url, people } = service;
  const { token, ask } = await signInForTest(service, people.member);
  // The subscriber's own id, by which the admin can assign the new work orders to them.
  const { data } = await ask<{ me: { id: number } }>("{ me { id } }");
  const client = createClient({
    url: `${url.replace("http", "ws")}/subscriptions`,
    webSocketImpl: WebSocket,
    connectionParams: { authToken: token },
    retryAttempts: 5,
    // Retries at once instead of with the library's growing delays, which would slow the test
    // down.
    retryWait: () => Promise.resolve(),
  });
  const query = "subscription { workOrderUpserted(organizationId: 1) { workOrder { title isUnreadForMe } } }";
  const events = client.iterate({ query });
  const event = events.next();
  // Acts as the admin, so for the subscribed member the work order is somebody else's change and
  // still unread.
  const create = (title: string) =>
    control.act(
      { email: people.admin },
      {
        query: "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }",
        variables: { input: { workOrder: { title, assigneeIds: [data?.me.id] } } },
      },
    );

  // A work order created before the subscription is registered would go unannounced, and the test
  // would wait in vain.
  await vi.waitUntil(() => control.subscriptions === 1);
  await create("First");
  expect((await event).value).toMatchObject({
    data: { workOrderUpserted: { workOrder: { title: "First", isUnreadForMe: true } } },
  });

  control.cutWebsockets();
  // Right after the cut, the count of subscriptions may still be 1 from the old websocket. Only
  // together with a second noted connection does it tell that the client is back.
  await vi.waitUntil(() => control.received.connections.length === 2 && control.subscriptions === 1);
  const next = events.next();
  await create("Second");
  expect((await next).value).toMatchObject({
    data: { workOrderUpserted: { workOrder: { title: "Second" } } },
  });
  await client.dispose();
});

test("odd frames end only their own websocket", async () => {
  // Silences console.error for this test; mockRestore at the end gives it back to the later ones.
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const { host, hostname, port } = new URL(service.url);
  // The handshake is written by hand over TCP, since a websocket client would send well-formed
  // frames only.
  const socket = connect(Number(port), hostname);
  socket.write(
    `GET /subscriptions HTTP/1.1\r\nHost: ${host}\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n` +
      "Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==\r\nSec-WebSocket-Version: 13\r\n" +
      "Sec-WebSocket-Protocol: graphql-transport-ws\r\n\r\n",
  );
  const [answer] = await once(socket, "data");
  expect(String(answer)).toContain("101 Switching Protocols");
  socket.write(Buffer.from([0xff, 0xff, 0x00, 0x13, 0x37]));
  // The close shows that the service ends this connection; the request after it shows that the
  // server itself lives on.
  await once(socket, "close");
  expect((await fetch(`${service.url}/status.json`)).status).toBe(200);
  logged.mockRestore();
});

test("fails on demand, then goes on", async () => {
  const { control, people } = service;
  const { ask, post } = await signInForTest(service, people.admin);
  const named = "query Named { me { firstName } }";
  // Faults for the same operation name queue up and each request takes the next one, so the four
  // requests below must keep this order.
  control.fail("Named", { how: "error", message: "Broken" });
  control.fail("Named", { how: "status", status: 503 });
  control.fail("Named", { how: "cut" });
  control.fail("Named", { how: "hang" });
  expect(await ask(named)).toEqual({ errors: [{ message: "Broken" }] });
  expect((await post({ query: named })).status).toBe(503);
  await expect(post({ query: named })).rejects.toThrow("fetch failed");
  const answered = vi.fn<() => void>();
  // Not awaited, as it can't settle before the release; the mock records whether it has.
  const hanging = ask(named).finally(answered);
  // One request can carry several operations in a batch, hence the flattening.
  const getOperations = () => control.received.requests.flatMap(({ operations }) => operations);
  const isNamed = { name: "Named", variables: {} };
  // Waits until the fourth request has arrived. Without this, the checks below could pass before
  // it is held at all.
  await vi.waitFor(() => expect(getOperations()).toEqual([isNamed, isNamed, isNamed, isNamed]));
  // Others aren't held up by it.
  expect(await ask(ME)).toEqual({ data: { me: { firstName: "Amelia" } } });
  expect(answered).not.toHaveBeenCalled();
  // The held request then gets its normal answer, not an error.
  control.release();
  expect(await hanging).toEqual({ data: { me: { firstName: "Amelia" } } });
});
