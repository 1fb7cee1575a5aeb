import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { AssetListQueryDocument } from "#/equipment/shared/lists/AssetListQuery.generated";
import { LocationListQueryDocument } from "#/equipment/shared/lists/LocationListQuery.generated";
import { addSampleContent, removeSampleContent } from "#/onboarding/demo/changeDemoLists";
import { StartDemoModeDocument } from "#/onboarding/demo/StartDemoMode.generated";
import { rememberListVariables } from "#/workorders/shared/data/list/workOrderListCache";
import { WorkOrderListQueryDocument } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import type { Service } from "../../../service/startService";

const variables = { filters: {}, pagination: { limit: 2 }, shouldFetchChildrenCount: false };

let service: Service;
beforeAll(async () => {
  service = await connectToService();
});
afterAll(() => service.stop());
beforeEach(() => signInAnew(service));

/** Loads the first rows of these lists, and starts the demo without updating them. */
async function startDemo({ hasEquipment }: { hasEquipment: boolean }) {
  const client = await getGraphQLClient();
  const { cache } = client;
  const assets = { query: AssetListQueryDocument, variables };
  const locations = { query: LocationListQueryDocument, variables };
  const todo = { query: WorkOrderListQueryDocument, variables: { pagination: variables.pagination } };
  rememberListVariables(true, todo.variables);
  const { data: list } = await client.query(todo);
  const organizationId = list?.me?.organization?.id ?? 0;
  setCurrentOrganizationId(organizationId);
  if (hasEquipment) await Promise.all([client.query(assets), client.query(locations)]);
  const { data } = await client.mutate({
    mutation: StartDemoModeDocument,
    variables: { organizationId, shouldFetchChildrenCount: true },
  });
  const getPages = () => ({
    workOrders: cache.readQuery(todo)?.me?.organization?.workOrders,
    assets: cache.readQuery(assets)?.me?.organization?.assets,
    locations: cache.readQuery(locations)?.me?.organization?.locations,
  });
  return { cache, content: data?.startDemoMode, getPages };
}

test.each(["workOrders", "assets", "locations"] as const)(
  "sample %s are added once, at the top, and removing them restores their list",
  async (list) => {
    const { cache, content, getPages } = await startDemo({ hasEquipment: true });
    const before = getPages()[list];
    const samples = content?.[list] ?? [];
    const ids = [...samples, ...(before?.data ?? [])].map((row) => ({ id: row?.id }));
    expect(ids).toHaveLength(5);

    addSampleContent(cache, { [list]: [null, ...samples] });
    addSampleContent(cache, content);
    expect(getPages()[list]).toMatchObject({ cursor: before?.cursor, hasMore: true, data: ids });

    removeSampleContent(cache, content);
    expect(getPages()[list]).toEqual(before);
  },
);

test("a list that was never loaded stays unloaded", async () => {
  const { cache, content, getPages } = await startDemo({ hasEquipment: false });
  addSampleContent(cache, content);
  expect(getPages()).toMatchObject({ assets: undefined, locations: undefined });
  expect(getPages().workOrders?.data).toHaveLength(5);
});
