import { ApolloProvider } from "@apollo/client/react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, onTestFinished, test, vi } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { store } from "#/data/store/store";
import { useCalendarItemsDetailsQuery } from "#/workorders/list/calendar/useCalendarItemsDetailsQuery";

const PAGE_SIZE = 2;

test("the pages of a day count each work order once, and hold the details of all that is shown", async () => {
  const service = await connectToService();
  await signInAnew(service);
  const client = await getGraphQLClient();
  const root = createRoot(document.createElement("div"));
  onTestFinished(() => {
    root.unmount();
    return service.stop();
  });

  const shown: { day?: ReturnType<typeof useCalendarItemsDetailsQuery> } = {};
  const Day = ({ ids, date }: { ids: number[]; date: string }) => {
    shown.day = useCalendarItemsDetailsQuery(ids, date, PAGE_SIZE);
    return null;
  };
  const choose = (date: string, ids: number[]) =>
    root.render(
      <Provider store={store}>
        <ApolloProvider client={client}>
          <Day ids={ids} date={date} />
        </ApolloProvider>
      </Provider>,
    );
  const expectRows = (ids: number[], hasMore: boolean) =>
    vi.waitFor(() => {
      expect(shown.day?.details.map(({ id }) => id)).toEqual(ids);
      expect(shown.day?.shownIds).toEqual(new Set(ids));
      expect(!!shown.day?.onFetchMore).toBe(hasMore);
    }, 5000);

  const [a = 0, b = 0, c = 0, d = 0] = service.control
    .getWorld()
    .db.workOrders.of(1)
    .map(({ id }) => id);
  choose("2026-05-01", [a, a, b, c, c]);
  await expectRows([a, b], true);
  await shown.day?.onFetchMore?.();
  await expectRows([a, b, c], false);

  // Whoever comes back to the day begins with its first page.
  choose("2026-05-02", [d]);
  await expectRows([d], false);
  choose("2026-05-01", [a, a, b, c, c]);
  await expectRows([a, b], true);
});
