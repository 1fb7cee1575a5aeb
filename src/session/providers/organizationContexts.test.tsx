import { ApolloProvider } from "@apollo/client/react";
import { createRoot, type Root } from "react-dom/client";
import { Provider } from "react-redux";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { IEntityPermissionValue, IOrganizationFlagState } from "#/data/schema.generated";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { updateContextCache } from "#/data/store/contextCache";
import { store } from "#/data/store/store";
import { DEFAULT_FLAGS, useOrganizationFlags } from "#/session/organizationFlags";
import { OrganizationFlagsProviderContainer } from "#/session/providers/OrganizationFlagsProviderContainer";
import { isPermissionAllowed } from "#/session/organizationPermissions";
import type { Service } from "../../../service/startService";

const { Allow, AllowMe, Deny, NotSet } = IEntityPermissionValue;

test.each([
  [true, true, true],
  [Allow, true, true],
  [AllowMe, false, true],
  [Deny, false, false],
  [NotSet, false, false],
  [false, false, false],
  [undefined, false, false],
])("permission %s allows others' things: %s, own things: %s", (permission, others, own) => {
  expect(isPermissionAllowed(permission)).toBe(others);
  expect(isPermissionAllowed(permission, { me: true })).toBe(own);
});

let service: Service;
let root: Root;
beforeAll(async () => {
  service = await connectToService();
});
afterAll(() => service.stop());
beforeEach(() => signInAnew(service));
afterEach(() => root?.unmount());

/** As on a screen that opens now. */
async function showFlags() {
  const shown: { flags?: ReturnType<typeof useOrganizationFlags> } = {};
  const Screen = () => {
    shown.flags = useOrganizationFlags();
    return null;
  };
  const client = await getGraphQLClient();
  root?.unmount();
  root = createRoot(document.createElement("div"));
  root.render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <OrganizationFlagsProviderContainer>
          <Screen />
        </OrganizationFlagsProviderContainer>
      </ApolloProvider>
    </Provider>,
  );
  return shown;
}

test("until the service answers, its last answer stands in, but only for the same organization", async () => {
  const value = {
    ...DEFAULT_FLAGS,
    vendorModuleEnabled: false,
    meterModule: { state: IOrganizationFlagState.Hide },
  };
  store.dispatch(updateContextCache({ flags: { organizationId: 2, value } }));
  service.control.fail("OrganizationFlagsProviderQuery", { how: "hang" }, 2);

  await ensureOrganizationId(2);
  const there = await showFlags();
  await vi.waitFor(() => expect(there.flags).toMatchObject({ vendorModuleEnabled: false, loading: true }));
  await ensureOrganizationId(1);
  const here = await showFlags();
  await vi.waitFor(() => expect(here.flags).toMatchObject({ vendorModuleEnabled: null, meterModule: null }));

  service.control.release();
  await vi.waitFor(() => expect(here.flags).toMatchObject({ vendorModuleEnabled: true, loading: false }));
  await vi.waitFor(() => expect(store.getState().contextCache.flags?.organizationId).toBe(1));
});
