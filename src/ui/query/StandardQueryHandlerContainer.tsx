import { type ReactNode, useState } from "react";
import { Freeze } from "react-freeze";
import { appActions, type LogoutOptions } from "#/data/appActions";
import { isAuthorizationError } from "#/data/errors/errorKinds";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { OfflineErrorView } from "#/ui/query/OfflineErrorView";
import { OfflineSuggestionView } from "#/ui/query/OfflineSuggestionView";
import { QueryErrorView } from "#/ui/query/QueryErrorView";
import { useFreshData } from "#/ui/query/useFreshData";

interface Props {
  componentId: string;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  supportsOffline?: boolean;
  /** Otherwise the data is fetched anew only after the app was in the background. */
  alwaysRefetchOnAppear?: boolean;
  /** Yields nothing as long as the data isn't there. */
  children: () => ReactNode;
}

const logOut = (options?: LogoutOptions) => void appActions.logout("StandardQueryHandlerContainer", options);

/** Around every screen that lives from a query: what it shows while there is nothing to show, and fresh data. */
export function StandardQueryHandlerContainer({
  componentId,
  loading,
  error,
  refetch,
  supportsOffline = false,
  alwaysRefetchOnAppear = false,
  children,
}: Props) {
  const { settings, isOfflineAllowed } = useOfflineSettingsState();
  const { isInternetReachable } = useZLNetworkState();
  useFreshData({ componentId, loading, alwaysRefetchOnAppear, refetch });

  useNavigationButtonPress(logOut, componentId, "LogOut");

  // Most queries don't tell of a refetch. After a failure the person would see nothing of it.
  const [isReloading, reload] = useAsyncRefresh(refetch);

  useRetryOnReconnect(!!error, reload);

  const isOut = settings.isOffline && !supportsOffline;

  function renderSubstitute() {
    if (loading || isReloading) return <CenteredLoader />;
    if (isOut) return <OfflineErrorView />;
    const couldGoOffline = isOfflineAllowed && !settings.isOffline;
    const offlineWouldHelp = supportsOffline || !isInternetReachable;
    if (couldGoOffline && offlineWouldHelp && !isAuthorizationError(error))
      return <OfflineSuggestionView onRefetch={reload} onLogout={logOut} />;
    return <QueryErrorView error={error} onRefetch={reload} onLogout={logOut} />;
  }

  const content = children();
  // Offline mode only hides the content: what was typed and ticked there is still wanted afterwards.
  const [wasHidden, setHidden] = useState(false);
  const isHidden = !content && (isOut || wasHidden);
  if (isHidden !== wasHidden) setHidden(isHidden);

  const shown = content || renderSubstitute();
  return (
    <Freeze freeze={isHidden} placeholder={isHidden && shown}>
      {shown}
    </Freeze>
  );
}
