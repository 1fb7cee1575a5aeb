/*
 * Shows a meter's upcoming work orders in small pages. The query's result passes through
 * useMoreWorkOrders, which supplies onFetchMore for the list. The remaining query state goes to
 * the container, which calls its child function for the content.
 */
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { MeterSubList } from "#/meters/MeterSubList";
import { MeterUpcomingWorkOrder } from "#/meters/upcoming/MeterUpcomingWorkOrder";
import { MeterUpcomingWorkOrdersListQueryDocument } from "#/meters/upcoming/MeterUpcomingWorkOrdersListQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/**
 * Given to both the first request and the factory, so that the two agree on the size of a page.
 */
const METER_UPCOMING_WORK_ORDERS_PAGE_SIZE = ZL_PAGINATION_LIMIT.VERY_SMALL;
/**
 * The names are the path from the query's data to the list that grows, the same one from which the
 * rows are read below.
 */
const useMoreWorkOrders = makeMoreFactory(
  MeterUpcomingWorkOrdersListQueryDocument,
  METER_UPCOMING_WORK_ORDERS_PAGE_SIZE,
)("meter", "upcomingWorkOrders", "workOrders");

export function MeterUpcomingWorkOrdersScreen({ componentId, meterId }: PropsOf<"screens.meter.upcoming">) {
  const { t, labels } = useTexts();
  const { data, onFetchMore, ...query } = useMoreWorkOrders(
    useZLQuery(MeterUpcomingWorkOrdersListQueryDocument, {
      variables: { id: meterId, pagination: { limit: METER_UPCOMING_WORK_ORDERS_PAGE_SIZE, cursor: "" } },
    }),
  );
  // Without a meter nothing is drawn inside the container; a meter without a list shows the text
  // for an empty one.
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.meter && (
          <MeterSubList
            rows={data.meter.upcomingWorkOrders?.workOrders?.data ?? []}
            empty={{ title: t("workOrders::noWorkOrderAssociated", labels) }}
            renderRow={(workOrder) => (
              <MeterUpcomingWorkOrder componentId={componentId} workOrder={workOrder} />
            )}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
