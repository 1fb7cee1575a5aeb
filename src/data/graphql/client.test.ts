import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { setAppActions } from "#/data/appActions";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { endSession } from "#/data/session";
import { getOrganizationId, setOktaAuthTokenUuid } from "#/data/storage/sessionValues";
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

beforeEach(async () => {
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

const getMyOrganization = async (client: ApolloClient) =>
  (await client.query({ query: me, fetchPolicy: "network-only" })).data?.me.organization.id;

test("what was begun in one organization goes on there after a switch, even if it leaves only then", async () => {
  const [first = 0, second = 0] = organizations;
  await ensureOrganizationId(first);
  const client = await getGraphQLClient();
  let renewed: (() => void) | undefined;
  setAppActions({ safeRenewToken: () => new Promise((resolve) => (renewed = resolve)) });
  const begun = getMyOrganization(client);
  setAppActions({ safeRenewToken: async () => {} });
  await ensureOrganizationId(second);
  expect(await getOrganizationId()).toBe(second);
  renewed?.();
  expect(await begun).toBe(first);

  const next = await getGraphQLClient();
  expect(next.readQuery({ query: me })).toBeNull();
  expect(await getMyOrganization(next)).toBe(second);
  expect(await getMyOrganization(client)).toBe(first);
  // A stopwatch names the organization of its work order.
  const { data } = await next.query({
    query: me,
    fetchPolicy: "no-cache",
    context: { organizationId: first },
  });
  expect(data?.me.organization.id).toBe(first);
});

test("somebody's first organization changes nothing for the screens that are open", async () => {
  const [, second = 0] = organizations;
  const client = await getGraphQLClient();
  await getMyOrganization(client);
  await ensureOrganizationId(second);
  expect(await getGraphQLClient()).toBe(client);
  expect(client.readQuery({ query: me })).not.toBeNull();
  expect(await getMyOrganization(client)).toBe(second);
});

async function createWorkOrder(organizationId: number): Promise<number> {
  const query =
    'mutation { createWorkOrder(input: { workOrder: { title: "Pump", description: "It leaks" } }) { workOrder { id } } }';
  return (await act(query, organizationId)).createWorkOrder.workOrder.id;
}

test("subscriptions come back after a cut, and move with the organization", async () => {
  const [first = 0, second = 0] = organizations;
  await ensureOrganizationId(first);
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

  subscription.unsubscribe();

  await ensureOrganizationId(second);
  const next = await getGraphQLClient();
  const other = next.subscribe({ query: updates, variables: { id } }).subscribe(() => {});
  await vi.waitFor(() => expect(connections).toHaveLength(3));
  expect(connections.map(({ organizationId }) => organizationId)).toEqual([first, first, second]);
  other.unsubscribe();
});

test("a failure starts the maintenance check and reaches the caller, unless a second try helps", async () => {
  const client = await getGraphQLClient();
  service.control.fail("Me", { how: "error", message: "Out of order" });
  await expect(client.query({ query: me })).rejects.toThrow("Out of order");
  service.control.fail("Me", { how: "cut" }, 2);
  await expect(client.query({ query: me })).rejects.toThrow("Network request failed");
  // A weak line loses single requests.
  service.control.fail("Me", { how: "cut" });
  await expect(client.query({ query: me })).resolves.toMatchObject({ data: { me: {} } });
  expect(checkMaintenanceMode).toHaveBeenCalledTimes(2);
});

test("after a sign-out, nothing of the last person can be read or sent", async () => {
  await ensureOrganizationId(organizations[0] ?? 0);
  const client = await getGraphQLClient();
  await getMyOrganization(client);
  const requests = getGraphQLRequests().length;
  endSession();
  await ensureOrganizationId(null);
  expect(await getOrganizationId()).toBeNull();
  expect((await getGraphQLClient()).readQuery({ query: me })).toBeNull();
  await expect(client.query({ query: me, fetchPolicy: "network-only" })).rejects.toThrow("has ended");
  expect(getGraphQLRequests()).toHaveLength(requests);
});
