/*
 * Puts `StandardQueryHandlerContainer` into its various states without running a query. Whatever
 * the container takes from its surroundings is supplied by `State`: a store that is online or
 * offline, and the organization's flags through context. Loading, error and content come in as
 * plain props, so each example is fully described by its line in `QueryGallery`.
 */
import { configureStore } from "@reduxjs/toolkit";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";
import { IOrganizationFlagState } from "#/data/schema.generated";
import { changeOfflineModeState, offlineSettings } from "#/data/store/offlineSettings";
import { DEFAULT_FLAGS_WITH_LOADING, OrganizationFlagsContext } from "#/session/organizationFlags";
import { Colors } from "#/theme/Colors";
import { DetailsHeaderTitle } from "#/ui/details/DetailsHeaderTitle";
import { Example } from "#/ui/gallery/Example";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

/**
 * Builds a store with nothing but the offline settings and sets the mode by a dispatch, so the
 * state goes through the real reducer and keeps the shape that it defines.
 */
const makeStore = (isOffline: boolean) => {
  const store = configureStore({ reducer: { offlineSettings } });
  store.dispatch(changeOfflineModeState(isOffline));
  return store;
};

/**
 * Created once and shared by the examples: whatever one of them dispatches shows in the others on
 * the same store.
 */
const stores = { online: makeStore(false), offline: makeStore(true) };

/**
 * Replaces a single flag and keeps the other defaults. Examples without `isOfflineAllowed` get the
 * defaults untouched.
 */
const flags = {
  ...DEFAULT_FLAGS_WITH_LOADING,
  offlineMode: { __typename: "OrganizationFlag" as const, state: IOrganizationFlagState.Show },
};

interface StateProps {
  title: string;
  loading?: boolean;
  error?: string;
  isOffline?: boolean;
  /** The organization has an offline mode. */
  isOfflineAllowed?: boolean;
  supportsOffline?: boolean;
  content?: ReactNode;
}

/**
 * The error arrives as text and is wrapped in an `Error` here. No `error` prop means undefined and
 * not an `Error` with an empty message. `refetch` resolves at once and changes no prop, so a retry
 * leaves the example as it was.
 */
const State = ({
  title,
  loading = false,
  error,
  isOffline = false,
  isOfflineAllowed = false,
  supportsOffline = false,
  content,
}: StateProps) => (
  <Example title={title}>
    <View style={styles.screen}>
      <Provider store={isOffline ? stores.offline : stores.online}>
        <OrganizationFlagsContext value={isOfflineAllowed ? flags : DEFAULT_FLAGS_WITH_LOADING}>
          <StandardQueryHandlerContainer
            componentId=""
            loading={loading}
            error={error === undefined ? undefined : new Error(error)}
            refetch={async () => {}}
            supportsOffline={supportsOffline}
          >
            {() => content}
          </StandardQueryHandlerContainer>
        </OrganizationFlagsContext>
      </Provider>
    </View>
  </Example>
);

/**
 * The failing examples differ in the message of their error, as nothing else is set on it.
 * Rewording "Failed to fetch" or "Received status code 401" can therefore change which state is
 * shown.
 */
export const QueryGallery = () => (
  <ActionSheetProvider>
    <State title="loading" loading />
    <State
      title="content while loading"
      loading
      content={<DetailsHeaderTitle entity={{ name: "Boiler feed pump" }} />}
    />
    <State title="unexpected error" error="boom" />
    <State title="no connection" error="Failed to fetch" />
    <State title="session expired" error="Received status code 401" />
    <State title="could go offline" error="Failed to fetch" isOfflineAllowed supportsOffline />
    <State title="not available offline" isOfflineAllowed isOffline />
  </ActionSheetProvider>
);

const styles = StyleSheet.create({ screen: { height: 480, backgroundColor: Colors.backgroundDefault } });
