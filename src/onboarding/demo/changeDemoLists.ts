import type { ApolloCache } from "@apollo/client";
import type { IAssetListAssetFragment } from "#/equipment/shared/AssetListAsset.generated";
import { AssetListQueryDocument } from "#/equipment/shared/AssetListQuery.generated";
import type { ILocationListLocationFragment } from "#/equipment/shared/LocationListLocation.generated";
import { LocationListQueryDocument } from "#/equipment/shared/LocationListQuery.generated";
import { assetListLastVariables } from "#/equipment/shared/useAssetListQuery";
import { locationListLastVariables } from "#/equipment/shared/useLocationListQuery";
import {
  tryReadWorkOrderListQuery,
  writeWorkOrderListQuery,
} from "#/workorders/shared/list/workOrderListCache";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/list/WorkOrderListWorkOrder.generated";

type Listed<Row> = readonly (Row | null)[] | null;

/** As the answers to the demo's start and stop name it. */
interface SampleContent {
  workOrders?: Listed<IWorkOrderListWorkOrderFragment>;
  assets?: Listed<IAssetListAssetFragment>;
  locations?: Listed<ILocationListLocationFragment>;
}

type Change = <Row extends { id: number }>(rows: readonly Row[], samples: readonly Row[]) => Row[];

const without: Change = (rows, others) => rows.filter((row) => !others.some(({ id }) => id === row.id));

export const addSampleContent = (cache: ApolloCache, content: SampleContent | null | undefined): void =>
  changeLists(cache, content ?? {}, (rows, samples) => [...without(samples, rows), ...rows]);

export const removeSampleContent = (cache: ApolloCache, content: SampleContent | null | undefined): void =>
  changeLists(cache, content ?? {}, without);

/** Only the lists that were shown last: any other is fetched anew before somebody sees it. */
function changeLists(cache: ApolloCache, { workOrders, assets, locations }: SampleContent, change: Change) {
  function withRows<Field extends string, Row extends { id: number }, Data extends List<Field, Row>>(
    list: Data | null,
    field: Field,
    samples: Listed<Row>,
  ): Data | undefined {
    const organization = list?.me?.organization;
    const page = organization?.[field];
    if (!list || !page) return undefined;
    const data = change(
      page.data ?? [],
      (samples ?? []).filter((row) => row !== null),
    );
    return { ...list, me: { ...list.me, organization: { ...organization, [field]: { ...page, data } } } };
  }

  if (workOrders?.length) {
    const list = withRows(tryReadWorkOrderListQuery(cache), "workOrders", workOrders);
    if (list) writeWorkOrderListQuery(cache, list);
  }
  if (assets?.length && assetListLastVariables)
    cache.updateQuery({ query: AssetListQueryDocument, variables: assetListLastVariables }, (list) =>
      withRows(list, "assets", assets),
    );
  if (locations?.length && locationListLastVariables)
    cache.updateQuery({ query: LocationListQueryDocument, variables: locationListLastVariables }, (list) =>
      withRows(list, "locations", locations),
    );
}

/** The answer of a list's query. */
interface List<Field extends string, Row> {
  me?: { organization?: { [Name in Field]?: { data?: readonly Row[] | null } | null } | null } | null;
}
