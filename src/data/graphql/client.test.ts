import { gql, type TypedDocumentNode } from "@apollo/client";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { setAppActions } from "#/data/appActions";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { waitForCurrentOrganizationRedirection } from "#/data/graphql/organizationRedirection";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { getOrganizationId, setOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { logger } from "#/outside/logger";
import type { Service } from "../../../service/startService";

const me: TypedDocumentNode<{ me: { id: number; organization: { id: number; name: string } } }> = gql`
  query Me {
    me {
      id
      organization {
        id
        name
      }
    }
  }
`;

const checkMaintenanceMode = vi.fn<() => Promise<boolean>>(async () => false);
let service: Service;
/** Those of the signed-in person; the service puts them in the first. */
let organizations: number[];

beforeAll(async () => {
  service = await connectToService();
  setAppActions({ checkMaintenanceMode });
});
afterAll(() => service.stop());

afterEach(() => vi.useRealTimers());

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  checkMaintenanceMode.mockClear();
  await signInAnew(service);
  const { me } = await act("{ me { organizations { id } } }");
  organizations = me.organizations.map(({ id }: { id: number }) => id);
});

/** Runs an operation behind the client's back, as the same person. */
async function act(query: string, organizationId?: number) {
  const answer = await service.control.act({ email: service.people.admin, organizationId }, { query });
  expect(answer.errors).toBeUndefined();
  return JSON.parse(JSON.stringify(answer.data));
}

/** The switch ends with the first answer from there. */
async function switchTo(organizationId = 0) {
  await ensureOrganizationId(organizationId);
  await (await getGraphQLClient()).query({ query: me, fetchPolicy: "network-only" });
}

const getGraphQLRequests = () =>
  service.control.received.requests.filter(({ path }) => path === "/api/graphql");

test("queries of the same moment share one request, which says who asks", async () => {
  await setOktaAuthTokenUuid("uuid-1");
  const client = await getGraphQLClient();
  const other = gql`
    query Other {
      me {
        id
        firstName
      }
    }
  `;
  await Promise.all([client.query({ query: me }), client.query({ query: other })]);

  const [request, ...rest] = getGraphQLRequests();
  expect(rest).toEqual([]);
  expect(request?.operations.map(({ name }) => name)).toEqual(["Me", "Other"]);
  expect(request?.headers).toMatchObject({
    "x-platform": "ANDROID",
    "x-oktaauthtoken-uuid": "uuid-1",
    authorization: expect.stringMatching(/^Bearer \S+$/),
  });
  expect(request?.headers).not.toHaveProperty("x-organization-id");
});

test("a change goes to the organization in which it was begun, or to the one that it names", async () => {
  const [first = 0, second = 0] = organizations;
  await switchTo(first);
  const client = await getGraphQLClient();
  const mutation = gql(
    'mutation Create { createWorkOrder(input: { workOrder: { title: "Pump" } }) { success } }',
  );
  let renewed: (() => void) | undefined;
  setAppActions({ safeRenewToken: () => new Promise((resolve) => (renewed = resolve)) });
  const begun = client.mutate({ mutation });
  setAppActions({ safeRenewToken: async () => {} });
  await switchTo(second);
  renewed?.();
  await begun;
  await client.mutate({ mutation });
  await client.mutate({ mutation, context: { organizationId: first } });

  const changes = getGraphQLRequests().filter(({ operations }) => operations[0]?.name === "Create");
  expect(changes.map(({ headers }) => Number(headers["x-organization-id"]))).toEqual([first, second, first]);
});

async function createWorkOrder(organizationId: number): Promise<number> {
  const query =
    'mutation { createWorkOrder(input: { workOrder: { title: "Pump", description: "It leaks" } }) { workOrder { id } } }';
  return (await act(query, organizationId)).createWorkOrder.workOrder.id;
}

test("follows the service to another organization", async () => {
  const [first = 0, second = 0] = organizations;
  await switchTo(first);
  const client = await getGraphQLClient();
  const results: unknown[] = [];
  const watched = client
    .watchQuery({ query: me })
    .subscribe(({ data }) => results.push(data?.me?.organization?.id));
  await vi.waitFor(() => expect(results).toContain(first));

  const workOrder = gql`
    query WorkOrder($id: Int!) {
      workOrder(id: $id) {
        id
      }
    }
  `;
  // The service may demand a switch every two seconds.
  vi.setSystemTime(Date.now() + 3000);
  await client.query({ query: workOrder, variables: { id: await createWorkOrder(second) } });
  await vi.waitFor(() => expect(results.at(-1)).toBe(second));
  expect(await getOrganizationId()).toBe(second);
  expect(checkMaintenanceMode).not.toHaveBeenCalled();

  // The answer from there has ended the switch, so the next one needn't wait for its time-out.
  await waitForCurrentOrganizationRedirection();
  await ensureOrganizationId(first);
  await vi.waitFor(() => expect(results.at(-1)).toBe(first));
  watched.unsubscribe();
});

test("subscriptions come back after a cut, and move with the organization", async () => {
  const [first = 0, second = 0] = organizations;
  await switchTo(first);
  const id = await createWorkOrder(first);
  const client = await getGraphQLClient();
  const statuses: string[] = [];
  const updates: TypedDocumentNode<{ workOrderUpdated: { workOrder: { id: number; status: string } } }> = gql`
    subscription Updates($id: Int!) {
      workOrderUpdated(id: $id) {
        workOrder {
          id
          status
        }
      }
    }
  `;
  const subscription = client
    .subscribe({ query: updates, variables: { id } })
    .subscribe(({ data }) => data && statuses.push(data.workOrderUpdated.workOrder.status));

  const { connections } = service.control.received;
  await vi.waitFor(() => expect(connections).toHaveLength(1));
  service.control.cutWebsockets();
  await vi.waitFor(() => expect(connections).toHaveLength(2));
  await vi.waitFor(async () => {
    await act(
      `mutation { changeWorkOrderStatus(input: { workOrderId: ${id}, status: ON_HOLD }) { success } }`,
      first,
    );
    expect(statuses).toContain("ON_HOLD");
  });

  const watched = client.watchQuery({ query: me }).subscribe(() => {});
  await vi.waitFor(() => expect(client.readQuery({ query: me })).not.toBeNull());
  // They don't wait for a screen whose answer takes long.
  service.control.fail("Me", { how: "hang" });
  const hasSwitched = ensureOrganizationId(second);
  await vi.waitFor(() => expect(connections).toHaveLength(3));
  expect(connections.map(({ organizationId }) => organizationId)).toEqual([first, first, second]);
  service.control.release();
  await hasSwitched;
  watched.unsubscribe();
  subscription.unsubscribe();
});

test("a switch that the next one breaks off is not reported", async () => {
  const [first = 0, second = 0] = organizations;
  await switchTo(first);
  const client = await getGraphQLClient();
  const watched = client.watchQuery({ query: me }).subscribe(() => {});
  await vi.waitFor(() => expect(client.readQuery({ query: me })).not.toBeNull());
  const report = vi.spyOn(logger, "error");
  service.control.fail("Me", { how: "hang" });
  const brokenOff = ensureOrganizationId(second);
  await vi.waitFor(() => expect(client.readQuery({ query: me })).toBeNull());
  // Any answer from there lets the next switch begin.
  await client.query({ query: gql("query Other { me { id } }") });
  await ensureOrganizationId(first, { forceRedirect: true });
  await brokenOff;
  expect(report).not.toHaveBeenCalled();
  watched.unsubscribe();
});

test("any other failure starts the maintenance check and reaches the caller", async () => {
  const client = await getGraphQLClient();
  service.control.fail("Me", { how: "error", message: "Out of order" });
  const { error } = await client.query({ query: me });
  expect(error?.message).toBe("Out of order");
  service.control.fail("Me", { how: "cut" });
  expect((await client.query({ query: me })).error).toBeDefined();
  expect(checkMaintenanceMode).toHaveBeenCalledTimes(2);
});

test("signing out empties the cache and asks for nothing", async () => {
  await switchTo(organizations[0]);
  const client = await getGraphQLClient();
  const watched = client.watchQuery({ query: me }).subscribe(() => {});
  await vi.waitFor(() => expect(client.readQuery({ query: me })).not.toBeNull());
  const requests = getGraphQLRequests().length;
  await ensureOrganizationId(null, { loggingOut: true });
  expect(client.readQuery({ query: me })).toBeNull();
  expect(await getOrganizationId()).toBeNull();
  expect(getGraphQLRequests()).toHaveLength(requests);
  watched.unsubscribe();
});
