/*
 * Runs the query and mutation hooks in a real React tree against a test service, with the app's
 * own client and store. `mount` renders a hook and hands back an object whose `current` changes
 * with each render, so the tests act through it and then wait until the outcome is shown. Failures
 * are ordered from the service beforehand, or put in place of `fetch`. The service is shared by
 * the tests, while sign-in comes anew before each one, and the screen and the offline mode are
 * cleared after it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { type ReactNode } from "react";
import { createRoot, type Root } from "react-dom/client";
import { Provider } from "react-redux";
import { afterAll, afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { logger } from "#/outside/logger";
import { IOrganizationFlagState } from "#/data/schema.generated";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { updateContextCache } from "#/data/store/contextCache";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { DEFAULT_FLAGS } from "#/session/organizationFlags";
import type { Service } from "../../../service/startService";

interface OrdersQuery {
  me: {
    id: number;
    organization: {
      id: number;
      workOrders: { cursor: string; hasMore: boolean; data: { id: number; title: string }[] };
    };
  };
}
const ordersQuery: TypedDocumentNode<OrdersQuery, { pagination: { limit: number; cursor: string } }> = gql`
  query Orders($pagination: PaginationInput) {
    me {
      id
      organization {
        id
        workOrders(pagination: $pagination) {
          cursor
          hasMore
          data {
            id
            title
          }
        }
      }
    }
  }
`;
/**
 * The first page has 3 orders, the later ones 5 unless the caller names another number: hence 3, 8
 * and, after `onFetchMore(4)`, 12 in the first test.
 */
const variables = { pagination: { limit: 3, cursor: "" } };
const useMore = makeMoreFactory(ordersQuery, 5)("me", "organization", "workOrders");

const useOrders = (supportsOffline?: boolean) =>
  useMore(useZLQuery(ordersQuery, { variables }, { supportsOffline }));

let service: Service;
let root: Root;

beforeAll(async () => {
  service = await connectToService();
});
afterAll(() => service.stop());
beforeEach(() => signInAnew(service));
afterEach(() => {
  // The screen goes first, so that its hooks don't see the mode change. Each test must have
  // mounted something, as `root` would otherwise be unset or left from the one before.
  root.unmount();
  store.dispatch(changeOfflineModeState(false));
});

/** Mounts the hook; `current` is what it gave last. */
async function mount<Result>(useHook: () => Result) {
  // Read `current` anew after each wait: a later render replaces the result, and one kept in a
  // variable stays as it was.
  const shown: { current?: Result } = {};
  const show = (result: Result) => {
    shown.current = result;
  };
  const Screen = (): ReactNode => {
    show(useHook());
    return null;
  };
  const client = await getGraphQLClient();
  root = createRoot(document.createElement("div"));
  // `render` doesn't wait for the hook to run, so `current` may still be undefined when `mount`
  // hands the object over, and the tests wait for it.
  root.render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <Screen />
      </ApolloProvider>
    </Provider>,
  );
  return shown;
}

function goOffline() {
  // The flags carry an organization's id, and it has to be the current one: the offline test later
  // switches to organization 2, and the mode loses its effect.
  const value = { ...DEFAULT_FLAGS, offlineMode: { state: IOrganizationFlagState.Show } };
  setCurrentOrganizationId(1);
  store.dispatch(updateContextCache({ flags: { organizationId: 1, value } }));
  store.dispatch(changeOfflineModeState(true));
}

const getOrders = (result: ReturnType<typeof useOrders> | undefined) =>
  result?.data?.me.organization.workOrders.data ?? [];

test("loads page after page, also after one that failed", async () => {
  const shown = await mount(useOrders);
  await vi.waitFor(() => expect(getOrders(shown.current)).toHaveLength(3));

  service.control.fail("Orders", { how: "error", message: "Out of order" });
  await expect(shown.current?.onFetchMore?.()).rejects.toThrow("Out of order");
  service.control.fail("Orders", { how: "cut" }, 2);
  await expect(shown.current?.onFetchMore?.()).rejects.toBeInstanceOf(Error);
  expect(getOrders(shown.current)).toHaveLength(3);

  // A list that asks twice gets one page.
  void shown.current?.onFetchMore?.();
  // 3 and 5 make 8; had both calls added a page, there would be more.
  await shown.current?.onFetchMore?.();
  await vi.waitFor(() => expect(getOrders(shown.current)).toHaveLength(8));
  await shown.current?.onFetchMore?.(4);
  await vi.waitFor(() => expect(getOrders(shown.current)).toHaveLength(12));
  expect(new Set(getOrders(shown.current).map(({ id }) => id)).size).toBe(12);

  // A refresh brings what has changed on all pages, and nobody who has scrolled down loses their place.
  const last = getOrders(shown.current).at(-1)?.id ?? 0;
  // The service archives it without the client's doing, so the row can only go through the
  // refetch. The length of 12 below then means that an order from further down has filled the gap.
  service.control.act(
    { email: service.people.admin },
    { query: `mutation { archiveWorkOrder(workOrderId: ${last}, archive: true) { success } }` },
  );
  await shown.current?.refetch();
  await vi.waitFor(() => expect(getOrders(shown.current).map(({ id }) => id)).not.toContain(last));
  expect(getOrders(shown.current)).toHaveLength(12);
});

test.each([
  ["it", { me: null }],
  ["the organization", { me: { id: 1, organization: null } }],
])("%s as null with an error beside it takes nothing from the screen", async (_, unread) => {
  const shown = await mount(() => useZLQuery(ordersQuery, { variables }));
  const count = () => shown.current?.data?.me.organization.workOrders.data.length;
  await vi.waitFor(() => expect(count()).toBe(3));

  const answer = { data: unread, errors: [{ message: "Timed out", path: ["me"] }] };
  vi.spyOn(globalThis, "fetch").mockResolvedValueOnce(Response.json([answer]));
  const { data, error } = (await shown.current?.refetch()) ?? {};
  // The promise of `refetch` gives no data at all, while the hook goes on showing its 3 orders.
  // The wait for the error matters: the count is 3 before the failure is rendered, too.
  expect([data, error?.message]).toEqual([undefined, "Timed out"]);
  await vi.waitFor(() => expect(shown.current?.error).toBeDefined());
  expect(count()).toBe(3);
});

test("in offline mode only queries that support it are answered, from the cache", async () => {
  const shown = await mount(() => ({ plain: useOrders(), offline: useOrders(true) }));
  await vi.waitFor(() => expect(getOrders(shown.current?.plain)).toHaveLength(3));
  const { requests } = service.control.received;
  const count = requests.length;

  goOffline();
  await vi.waitFor(() => expect(shown.current?.plain.data).toBeUndefined());
  expect(getOrders(shown.current?.offline)).toHaveLength(3);
  expect(await shown.current?.plain.refetch()).toEqual({ data: undefined });
  expect(requests).toHaveLength(count);

  // What another organization allows counts for nothing here, where nobody could turn it off.
  setCurrentOrganizationId(2);
  await vi.waitFor(() => expect(getOrders(shown.current?.plain)).toHaveLength(3));
});

const archiveMutation: TypedDocumentNode<
  { archive: { success: boolean; errors: { error: string }[] | null } },
  { id: number }
> = gql`
  mutation Archive($id: Int!) {
    archive: archiveWorkOrder(workOrderId: $id, archive: true) {
      success
      errors {
        error
      }
    }
  }
`;

test("every failure of a mutation reaches its screen in the same form", async () => {
  const shown = await mount(() => useZLMutation(archiveMutation)[0]);
  await vi.waitFor(() => expect(shown.current).toBeDefined());
  // Goes through `runSingleMutation`, whose result has the form that is compared below. It reads
  // `current` at each call, so it picks up the function of the latest render.
  const run = async () => {
    const pending = shown.current?.({ variables: { id: 1 } }) ?? Promise.reject(new Error("Not mounted"));
    return runSingleMutation(pending, { defaultError: "Not archived" });
  };

  service.control.fail("Archive", { how: "refuse", message: "It is running." });
  expect(await run()).toMatchObject({
    success: false,
    errorMessage: "It is running.",
    errors: ["It is running."],
  });
  // Without a message of its own the failure shows `defaultError`, and it is logged under the
  // operation's name, `Archive`, not the field's alias `archive`. The spy must be in place before
  // the run.
  service.control.fail("Archive", { how: "error" });
  const report = vi.spyOn(logger, "error");
  expect(await run()).toMatchObject({ success: false, errorMessage: "Not archived" });
  expect(report).toHaveBeenCalledWith(expect.anything(), { from: "Archive" });
  goOffline();
  await vi.waitFor(async () =>
    expect(await run()).toMatchObject({ errorMessage: "This operation is invalid while offline" }),
  );
});

/** Compiles only as long as the types reach from the operation to the screen. */
export function useTypes() {
  const { data } = useZLQuery(ordersQuery, { variables });
  const order = data?.me.organization.workOrders.data[0];
  // @ts-expect-error The operation doesn't ask for it.
  const description = order?.description;
  // @ts-expect-error The query needs its variables.
  useZLQuery(ordersQuery);
  // @ts-expect-error There is no page.
  makeMoreFactory(ordersQuery, 5)("me", "organization");
  return description;
}

test("a refresh that doesn't reach the service keeps the data, but not for other variables", async () => {
  const shown = await mount(() => useOrders());
  await vi.waitFor(() => expect(shown.current?.data).toBeDefined());
  const { data } = shown.current ?? {};
  const network = vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Network request failed"));
  onTestFinished(() => network.mockRestore());

  // Resolves although the request fails, unlike `onFetchMore`, which rejects; the failure shows in
  // `error`.
  await shown.current?.refetch();
  await vi.waitFor(() => expect(shown.current?.error).toBeDefined());
  expect(shown.current?.data).toEqual(data);

  // With a limit of 4 this is another question, so the orders for the limit of 3 may not stand in
  // as its answer.
  await shown.current?.refetch({ pagination: { limit: 4, cursor: "" } });
  await vi.waitFor(() => expect(shown.current?.data).toBeUndefined());
});
