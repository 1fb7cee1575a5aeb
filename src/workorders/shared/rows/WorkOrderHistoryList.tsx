import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { NoWorkOrders } from "#/workorders/shared/rows/NoWorkOrders";
import { type ListedWorkOrder, WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  workOrders?: readonly ListedWorkOrder[] | null;
  title?: string;
  /** Absent where there is no further page. */
  onFetchMore?: FetchMore;
  onGoToWorkOrder: (id: number) => void;
}

/** All work orders of an asset, a location, a vendor, a category or a person. */
export function WorkOrderHistoryList({ workOrders, title, onFetchMore, onGoToWorkOrder }: Props) {
  if (!workOrders?.length) return <NoWorkOrders />;
  return (
    <FlatList
      data={workOrders}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={title === undefined ? null : <SectionHeader title={title} />}
      renderItem={({ item }) => (
        <WorkOrderListRow workOrder={item} onNavigate={() => onGoToWorkOrder(item.id)} />
      )}
      ListFooterComponent={<LoadMoreFooter hasMore={!!onFetchMore} onFetchMore={onFetchMore} />}
      refreshControl={<AsyncRefreshControl />}
    />
  );
}
