// @vitest-environment node
import { request } from "node:http";
import { createClient } from "graphql-ws";
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from "vitest";
import { WebSocket } from "ws";
import { signInForTest } from "./signInForTest";
import { type Service, startService } from "./startService";

let service: Service;
beforeAll(async () => {
  service = await startService({ control: true });
});
afterAll(() => service.stop());

/** `fetch` wouldn't send another host's name. */
const getStatus = (url: string, method: string, headers = {}) =>
  new Promise((resolve) =>
    request(url, { method, headers }, (answer) => resolve(answer.resume().statusCode)).end(),
  );

test.each([
  ["a test", "POST", {}, 200],
  ["a link or a picture", "GET", {}, 405],
  ["another page", "POST", { origin: "https://elsewhere.example" }, 403],
  ["another page on this machine", "POST", { origin: "http://localhost:1" }, 403],
  ["another name for this machine", "POST", { host: "elsewhere.example" }, 403],
])("a reset asked for by %s", async (_, method, headers, status) => {
  expect(await getStatus(`${service.url}/control/reset`, method, headers)).toBe(status);
});

test("nothing can be controlled unless that was asked for", async () => {
  const plain = await startService();
  onTestFinished(() => plain.stop());
  expect(await getStatus(`${plain.url}/control/received`, "GET")).toBe(404);
});

test.each([
  "{ part(id: 1) { id } }",
  "{ me { organization { vendors { id } } } }",
  "{ me { organization { meters { data { id } } } } }",
  "{ me { organization { procedureTemplates { data { id } } } } }",
])("%s is refused to a requester", async (query) => {
  const ask = async (email: string) => (await signInForTest(service, email)).ask(query);
  expect((await ask(service.people.member)).errors).toBeUndefined();
  expect((await ask(service.people.requester)).errors).toMatchObject([
    { message: "You are not allowed to see this." },
  ]);
});

test("only administrators have somebody else's address verified", async () => {
  const requester = await signInForTest(service, service.people.requester);
  const { data } = await requester.ask("mutation { resendVerification(userId: 1) { success } }");
  expect(data).toEqual({ resendVerification: { success: false } });
});

test("a procedure's changes are told only to those who see its work order", async () => {
  const { db, changes } = service.control.getWorld();
  const [form] = db.forms.of(1);
  if (!form) throw new Error("The seed has no procedure.");
  const told: string[] = [];
  for (const email of [service.people.requester, service.people.admin]) {
    const { token: authToken } = await signInForTest(service, email);
    const url = `${service.url.replace("http", "ws")}/subscriptions`;
    const client = createClient({ url, webSocketImpl: WebSocket, connectionParams: { authToken } });
    onTestFinished(() => client.dispose());
    const query = `subscription { workOrderFormUpdated(id: ${form.workOrderId}) { __typename } }`;
    const before = service.control.subscriptions;
    client.subscribe({ query }, { next: () => told.push(email), error: () => {}, complete: () => {} });
    await vi.waitFor(() => expect(service.control.subscriptions).toBe(before + 1));
  }
  db.forms.update(form, { title: "Renamed" });
  changes.commit({ at: new Date().toISOString(), operation: "editWorkOrderForm", actorId: 1 });
  await vi.waitFor(() => expect(told).toEqual([service.people.admin]));
});
