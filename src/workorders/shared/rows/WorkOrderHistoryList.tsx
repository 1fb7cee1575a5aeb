import type { FetchMore } from "#/data/graphql/makeMoreFactory";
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
  /** Without it the order is that of the service. */
  sortingFn?: (a: ListedWorkOrder, b: ListedWorkOrder) => number;
}

/** All work orders of an asset, a location, a vendor, a category or a person. */
export function WorkOrderHistoryList({ workOrders, title, onFetchMore, onGoToWorkOrder, sortingFn }: Props) {
  if (!workOrders?.length) return <NoWorkOrders />;
  const rows = sortingFn ? workOrders.toSorted(sortingFn) : workOrders;
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={title === undefined ? null : <SectionHeader title={title} showTopBorder={false} />}
      renderItem={({ item, index }) => (
        <WorkOrderListRow
          workOrder={item}
          showBottomBorder={index < rows.length - 1}
          onNavigate={() => onGoToWorkOrder(item.id)}
        />
      )}
      ListFooterComponent={<LoadMoreFooter hasMore={!!onFetchMore} onFetchMore={onFetchMore} />}
    />
  );
}
