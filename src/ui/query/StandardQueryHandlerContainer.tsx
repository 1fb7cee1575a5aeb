import { type ReactNode, useLayoutEffect, useState } from "react";
import { appActions } from "#/data/appActions";
import { isAuthorizationError } from "#/data/errors/errorKinds";
import { getDemandedOrganizationId } from "#/data/graphql/getDemandedOrganizationId";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import { moveToOrganization } from "#/layouts/organization";
import { Freeze } from "#/platform/runtime/Freeze";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { RefetchContext, useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { NothingFoundView } from "#/ui/query/NothingFoundView";
import { OfflineErrorView } from "#/ui/query/OfflineErrorView";
import { OfflineSuggestionView } from "#/ui/query/OfflineSuggestionView";
import { QueryErrorView } from "#/ui/query/QueryErrorView";
import { UnlessRemoved } from "#/ui/query/UnlessRemoved";
import { useFreshData } from "#/ui/query/useFreshData";

interface Props {
  componentId: string;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  supportsOffline?: boolean;
  /**
   * Whether the data is fetched again each time the screen appears, as other screens and people may have changed it. Turn
   * it off where the service tells of every change.
   */
  alwaysRefetchOnAppear?: boolean;
  /** Returns nothing while the data isn't there. */
  children: () => ReactNode;
}

const logOut = () => void appActions.logout("StandardQueryHandlerContainer");

/**
 * Goes around every screen that shows the answer to a query. While there is no answer, it shows the loader, the error or
 * the way back online. It also keeps the data fresh, and a pull on the content fetches it again.
 */
export function StandardQueryHandlerContainer({
  componentId,
  loading,
  error,
  refetch,
  supportsOffline = false,
  alwaysRefetchOnAppear = true,
  children,
}: Props) {
  const { settings, isOfflineAllowed } = useOfflineSettingsState();
  const { isInternetReachable } = useZLNetworkState();
  const { isRequester } = useAuthUserRole();
  useFreshData({ componentId, loading, alwaysRefetchOnAppear, refetch });

  useNavigationButtonPress(logOut, componentId, "LogOut");

  // Most queries leave `loading` false during a refetch. Without this, a tap on "Try reloading" would show nothing.
  const [isReloading, reload] = useAsyncRefresh(refetch);

  useRetryOnReconnect(!!error, reload);

  const elsewhere = getDemandedOrganizationId(error);
  // Before the failure is seen, and not while another screen covers this one.
  useLayoutEffect(() => {
    if (elsewhere) moveToOrganization(componentId, elsewhere);
  }, [componentId, elsewhere]);

  const isUnavailable = settings.isOffline && !supportsOffline;

  function renderFailure() {
    // It would hold nothing for requesters, and take their form away.
    const couldGoOffline = isOfflineAllowed && !settings.isOffline && !isRequester;
    const offlineWouldHelp = supportsOffline || !isInternetReachable;
    if (couldGoOffline && offlineWouldHelp && !isAuthorizationError(error))
      return <OfflineSuggestionView onRefetch={reload} onLogout={logOut} />;
    return <QueryErrorView error={error} onRefetch={reload} onLogout={logOut} />;
  }

  function renderSubstitute() {
    if (loading || isReloading) return <CenteredLoader />;
    if (isUnavailable) return <OfflineErrorView />;
    if (error) return renderFailure();
    // The device lacks it; only the service knows whether it is gone.
    if (settings.isOffline) return <OfflineErrorView />;
    return (
      <UnlessRemoved>
        <NothingFoundView onRefetch={reload} />
      </UnlessRemoved>
    );
  }

  const content = children();
  // Offline mode only hides the content, so that what was typed and ticked there is still there afterwards. `Freeze`
  // keeps the hidden content as it was, and shows the substitute in its place until there is content again.
  const [wasHidden, setHidden] = useState(false);
  const isHidden = !content && (isUnavailable || wasHidden);
  if (isHidden !== wasHidden) setHidden(isHidden);

  const shown = content || renderSubstitute();
  return (
    <Freeze freeze={isHidden} placeholder={isHidden && shown}>
      <RefetchContext value={refetch}>{shown}</RefetchContext>
    </Freeze>
  );
}
