import { configureStore } from "@reduxjs/toolkit";
import { act } from "react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { IOrganizationFlagState } from "#/data/schema.generated";
import { changeOfflineModeState, offlineSettings } from "#/data/store/offlineSettings";
import { DEFAULT_FLAGS_WITH_LOADING, OrganizationFlagsContext } from "#/session/organizationFlags";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const offlineMode = { __typename: "OrganizationFlag" as const, state: IOrganizationFlagState.Show };

test("offline mode hides the content, and shows it again as it was", async () => {
  const store = configureStore({ reducer: { offlineSettings } });
  const page = document.createElement("div");
  const root = createRoot(page);
  const render = (query: { hasData: boolean; loading?: boolean }) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <OrganizationFlagsContext value={{ ...DEFAULT_FLAGS_WITH_LOADING, offlineMode }}>
            <StandardQueryHandlerContainer
              componentId="form"
              loading={!!query.loading}
              refetch={async () => {}}
            >
              {() => query.hasData && <input />}
            </StandardQueryHandlerContainer>
          </OrganizationFlagsContext>
        </Provider>,
      ),
    );
  const getField = () => page.querySelector("input");

  await render({ hasData: true });
  const typedInto = getField();
  await act(async () => void store.dispatch(changeOfflineModeState(true)));
  await render({ hasData: false });
  expect(getField()?.style.display).toBe("none");
  expect(page.textContent).toContain("this view is not available");

  await render({ hasData: false, loading: true });
  await act(async () => void store.dispatch(changeOfflineModeState(false)));
  await render({ hasData: true });
  expect(getField()).toBe(typedInto);
  expect(getField()?.style.display).toBe("");
  await act(async () => root.unmount());
});
