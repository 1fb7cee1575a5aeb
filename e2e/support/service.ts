import { expect, type Page, type Route } from "@playwright/test";
import type { Service } from "../fixture";
import { closeAlert } from "./screen";

/** Runs an operation behind the app's back, as a colleague would, and resolves its data. */
export async function ask(service: Service, query: string, variables = {}, email = service.people.admin) {
  const { data, errors } = Object(await service.control("act", { email, query, variables }));
  if (errors) throw new Error(JSON.stringify(errors));
  return data;
}

/** As if the person had chosen it on another device. */
export async function chooseLanguage(service: Service, locale: string, email = service.people.admin) {
  const { me } = await ask(service, "{ me { id } }", {}, email);
  const input = `{ userId: ${me.id}, properties: { locale: "${locale}" } }`;
  await ask(service, `mutation { setUserProperties(input: ${input}) { success } }`, {}, email);
}

/** The person then sees only the work orders that are assigned to them. */
export async function hideOthersWork(service: Service, email: string): Promise<void> {
  const { me } = await ask(service, "{ me { id } }", {}, email);
  const input = `{ userId: ${me.id}, permissions: { workOrderViewAll: DENY } }`;
  await ask(service, `mutation { editUserPermissions(input: ${input}) { success } }`);
}

/** Waits until the service has somebody of this first name among those who are to do the work order. */
export async function waitForAssignee(service: Service, workOrderId: number, name: string): Promise<void> {
  const query = `{ workOrder(id: ${workOrderId}) { assignees { __typename ... on User { firstName } } } }`;
  await expect.poll(async () => JSON.stringify(await ask(service, query))).toContain(name);
}

/** To the organization, or with an id to a work order. */
export async function makeInviteLink(service: Service, workOrderId?: number): Promise<string> {
  const type = workOrderId ? "WORK_ORDER_INVITE_LINK" : "ORGANIZATION_INVITE_LINK";
  const { createInviteLink } = await ask(
    service,
    "mutation ($input: CreateInviteLinkInput!) { createInviteLink(input: $input) { inviteLink { url } } }",
    { input: { type, workOrderId } },
  );
  return createInviteLink.inviteLink.url;
}

/** Resolves its id. The assignee is named by their email address. With `rows`, it has the procedure "Check". */
export async function makeWorkOrder(
  service: Service,
  title: string,
  assignee?: string,
  rows?: readonly object[],
): Promise<number> {
  const assigneeIds = assignee ? [(await ask(service, "{ me { id } }", {}, assignee)).me.id] : [];
  const { createWorkOrder } = await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input: { workOrder: { title, assigneeIds }, workOrderForm: rows && { title: "Check", rows } } },
  );
  return createWorkOrder.workOrder.id;
}

/** Resolves the id of the one whose title has these words. */
export async function findWorkOrder(service: Service, words: string): Promise<number> {
  const query = `query ($filters: WorkOrderQueryFilters) {
    me { organization { workOrders(filters: $filters) { data { id } } } }
  }`;
  const { me } = await ask(service, query, { filters: { searchQuery: words } });
  return me.organization.workOrders.data[0].id;
}

/** One that the person sees. */
export async function findOpenWorkOrder(
  service: Service,
  email = service.people.admin,
): Promise<{ id: number; title: string }> {
  const query = "{ me { organization { workOrders(filters: { statuses: [OPEN] }) { data { id title } } } } }";
  return (await ask(service, query, {}, email)).me.organization.workOrders.data[0];
}

export const setStatus = (
  service: Service,
  workOrderId: number,
  status: "OPEN" | "DONE",
  email = service.people.admin,
) =>
  ask(
    service,
    "mutation ($input: ChangeWorkOrderStatusInput!) { changeWorkOrderStatus(input: $input) { success } }",
    { input: { workOrderId, status } },
    email,
  );

/** In seconds. */
export async function getLoggedTime(service: Service, workOrderId: number): Promise<number> {
  const query = "query ($id: Int!) { workOrder(id: $id) { timeInfo { totalTime } } }";
  return (await ask(service, query, { id: workOrderId })).workOrder.timeInfo.totalTime;
}

/** Where the browser opens a link of the service. */
export const getPath = (link: string): string => `/${new URL(link).search}`;

/** Resolves the token of a device that people share. */
export async function startWorkstation(service: Service): Promise<string> {
  const { startWorkstationMode } = await ask(
    service,
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }',
  );
  return startWorkstationMode.orgToken;
}

/** The next operation of this name. */
export const refuse = (service: Service, name: string, message = "Not today.") =>
  service.control("fail", { name, how: "refuse", message });

/** Subscriptions run only once the result is called. */
export async function delaySubscriptions(page: Page): Promise<() => void> {
  let connect: (() => void) | undefined;
  const held = new Promise<void>((resolve) => (connect = resolve));
  await page.routeWebSocket(/subscriptions/, async (socket) => {
    await held;
    socket.connectToServer();
  });
  return () => connect?.();
}

/** No subscription ever runs. After a slow connection the app asks by itself again, also for what has failed. */
export const holdSubscriptions = (page: Page) => page.routeWebSocket(/subscriptions/, () => {});

/** The variables of each operation of this name that has reached the service. */
export const getSent = async (service: Service, operation: string) =>
  (await service.getReceived()).requests
    .flatMap(({ operations }) => operations)
    .filter(({ name }) => name === operation)
    .map(({ variables }) => Object(variables));

export const getInputs = async (service: Service, operation: string) =>
  (await getSent(service, operation)).map(({ input }) => input);

/** Resolves when the page has the next answer to this operation. */
export async function getAnswer(page: Page, operation: string): Promise<void> {
  const answer = await page.waitForResponse((it) => !!it.request().postData()?.includes(operation));
  await answer.finished();
}

/** Lets the page have the answer that hangs. */
export const releaseAnswer = (page: Page, service: Service, operation: string) =>
  Promise.all([getAnswer(page, operation), service.control("release")]);

/** Resolves the request that `send` causes. The service gets it only once it is continued or the page unrouted. */
export async function holdRequest(
  page: Page,
  operation: string,
  send: () => Promise<unknown> = async () => {},
): Promise<Route> {
  let hold: ((route: Route) => void) | undefined;
  const request = new Promise<Route>((resolve) => (hold = resolve));
  // `send` may let the service answer, and the next request leave before the browser stops it.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes(operation) ? hold?.(route) : route.fallback(),
  );
  await send();
  return request;
}

/** Sees for a second that the request with these words, which `send` causes, doesn't leave yet. */
export async function expectHeldBack(page: Page, words: string, send: () => Promise<unknown>): Promise<void> {
  const request = page.waitForRequest((it) => !!it.postData()?.includes(words), { timeout: 1000 });
  await Promise.all([expect(request).rejects.toThrow(), send()]);
}

/** The service does what the next mutation of this name asks, but the answer doesn't reach the page. */
export async function loseAnswer(page: Page, mutation: string): Promise<void> {
  let isLost = false;
  await page.route(/graphql/, async (route) => {
    if (isLost || !route.request().postData()?.includes(`mutation ${mutation}(`)) return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort();
  });
}

/** As `loseAnswer`; the query that would tell what has arrived fails, too. */
export async function loseTrack(page: Page, mutation: string, query: string): Promise<void> {
  let isLost = false;
  await page.route(/graphql/, async (route) => {
    const sent = route.request().postData() ?? "";
    if (sent.includes(`mutation ${mutation}(`)) {
      isLost = true;
      await route.fetch();
    } else if (!isLost || !RegExp(`query ${query}\\b`).test(sent)) return route.fallback();
    return route.abort();
  });
}

/** Resolves once the service has answered the request that `send` causes. The page gets the answer when the result is called. */
export async function holdAnswer(page: Page, words: string, send: () => Promise<void>): Promise<() => void> {
  let isHeld = false;
  const answered = new Promise<() => void>(
    (resolve) =>
      void page.route(/graphql/, async (route) => {
        if (isHeld || !route.request().postData()?.includes(words)) return route.fallback();
        isHeld = true;
        const response = await route.fetch();
        await new Promise<void>((release) => resolve(release));
        return route.fulfill({ response });
      }),
  );
  await send();
  return answered;
}

/** The connection breaks before the service has the request. Resolves what the person is told. */
export async function loseRequest(page: Page, request: Route): Promise<string> {
  await request.abort();
  const told = await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  return told;
}

/** Resolves the input of the next mutation of this name. */
export async function getSentInput(page: Page, operation: string) {
  const request = await page.waitForRequest((sent) => !!sent.postData()?.includes(`mutation ${operation}(`));
  // Operations travel in batches.
  return [request.postDataJSON()].flat().find(({ operationName }) => operationName === operation).variables
    .input;
}

/** From now on the service can't read this field of anything: it answers all others, and names the error beside them. */
export const failToRead = (page: Page, field: string) =>
  page.route(/graphql/, async (route) => {
    const response = await route.fetch();
    const answers = await response.json();
    for (const answer of [answers].flat())
      for (const [name, entity] of Object.entries<Record<string, unknown> | null>(answer.data ?? {}))
        if (entity?.[field]) {
          entity[field] = null;
          answer.errors = [{ message: "Timed out", path: [name, field] }];
        }
    await route.fulfill({ response, json: answers });
  });
