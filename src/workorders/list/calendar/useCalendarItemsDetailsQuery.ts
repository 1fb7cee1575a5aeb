import { useState } from "react";
import { madeOf } from "#/data/graphql/late/lateAnswers";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderCalendarItemsDetailsQueryDocument } from "#/workorders/list/calendar/WorkOrderCalendarItemsDetailsQuery.generated";

/** Fetches what the calendar's events lack for the rows of a day, a page at a time. */
export function useCalendarItemsDetailsQuery(ids: readonly number[], date: string, pageSize: number) {
  // A planned occurrence has the id of the work order that it repeats.
  const distinct = Array.from(new Set(ids));
  const wanted = `${date}:${distinct.join()}`;
  /** `count` rows were asked for beyond the first page. */
  const [more, setMore] = useState({ wanted, count: 0 });
  // Each day starts with its first page, also when the person comes back to it.
  if (more.wanted !== wanted) setMore({ wanted, count: 0 });
  const asked = pageSize + more.count;

  const query = useZLQuery(WorkOrderCalendarItemsDetailsQueryDocument, {
    variables: { ids: distinct.slice(0, pageSize), date },
    skip: distinct.length === 0,
  });

  async function fetchMore() {
    await query.fetchMore({
      variables: { ids: distinct.slice(asked, asked + pageSize) },
      // The cache may have been emptied meanwhile.
      updateQuery: (held, { fetchMoreResult }) =>
        madeOf(fetchMoreResult, {
          workOrders: [...(held.workOrders ?? []), ...fetchMoreResult.workOrders],
        }),
    });
    setMore({ wanted, count: asked });
  }

  return {
    details: query.data?.workOrders ?? [],
    loading: query.loading,
    error: query.error,
    refetch: async () => distinct.length > 0 && query.refetch({ ids: distinct.slice(0, asked) }),
    // Without its details, a row would say that nobody has the work.
    shownIds: new Set(query.error && !query.data ? [] : distinct.slice(0, asked)),
    onFetchMore: query.data && asked < distinct.length ? fetchMore : undefined,
  };
}
