import type { ApolloCache } from "@apollo/client";
import { removeFromCachedLists } from "#/data/graphql/cachedLists";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { IAssetListAssetFragment } from "#/equipment/shared/lists/AssetListAsset.generated";
import { updateOrganizationLists } from "#/equipment/shared/changes/updateOrganizationLists";
import type { ILocationListLocationFragment } from "#/equipment/shared/lists/LocationListLocation.generated";
import { putIntoWorkOrderList } from "#/workorders/shared/data/list/workOrderListCache";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/data/list/WorkOrderListWorkOrder.generated";

type Listed<Row> = readonly (Row | null)[] | null;

/** What the answers to the demo's start and stop have in common. */
interface SampleContent {
  workOrders?: Listed<IWorkOrderListWorkOrderFragment>;
  assets?: Listed<IAssetListAssetFragment>;
  locations?: Listed<ILocationListLocationFragment>;
}

/** In reverse order, since each row is put on top of its list. */
const getRows = <Row>(rows: Listed<Row> = []) => (rows ?? []).filter((row) => row !== null).toReversed();

const getEquipment = ({ assets, locations }: SampleContent) => [...getRows(assets), ...getRows(locations)];

export function addSampleContent(cache: ApolloCache, content: SampleContent | null | undefined): void {
  if (!content) return;
  for (const workOrder of getRows(content.workOrders)) putIntoWorkOrderList(cache, workOrder);
  for (const entity of getEquipment(content)) updateOrganizationLists(cache, entity, { isListed: true });
}

export function removeSampleContent(cache: ApolloCache, content: SampleContent | null | undefined): void {
  if (!content) return;
  const owner = { __typename: "Organization", id: getCurrentOrganizationId() ?? 0 };
  for (const workOrder of getRows(content.workOrders))
    removeFromCachedLists(cache, workOrder, { owner, field: "workOrders" });
  for (const entity of getEquipment(content)) updateOrganizationLists(cache, entity, { isListed: false });
}
