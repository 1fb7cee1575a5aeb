import { ApolloProvider } from "@apollo/client/react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { store } from "#/data/store/store";
import { getLabels } from "#/i18n/entityLabels";
import { EntityLabelsProvider } from "#/i18n/organization/EntityLabelsProvider";

test("the words of an organization that was entered on a bad line come once the connection is back", async () => {
  const service = await connectToService();
  await signInAnew(service);
  await ensureOrganizationId(2);
  const client = await getGraphQLClient();
  const root = createRoot(document.createElement("div"));
  const send = vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  root.render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <EntityLabelsProvider>{null}</EntityLabelsProvider>
      </ApolloProvider>
    </Provider>,
  );
  await vi.waitFor(() => expect(send).toHaveBeenCalledTimes(2), { timeout: 5000 });
  send.mockRestore();
  const onLine = vi.spyOn(navigator, "onLine", "get");
  await vi.waitFor(() => {
    for (const event of ["offline", "online"]) {
      onLine.mockReturnValue(event === "online");
      dispatchEvent(new Event(event));
    }
    expect(getLabels().asset).toBe("Device");
  });
  root.unmount();
  await service.stop();
});
