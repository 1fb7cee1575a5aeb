import { useEffect } from "react";
import { useIsOffline } from "#/data/store/offlineSettings";
import { AssetsTabContainer } from "#/equipment/tab/AssetsTabContainer";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import type { ComponentProps } from "#/platform/navigation/types";
import { OfflineErrorView } from "#/ui/query/OfflineErrorView";

export function AssetsTabScreen({ componentId }: ComponentProps) {
  const isOffline = useIsOffline();
  useEffect(() => popToRootOnBottomTabTap(HOME_TAB_ID.TAB_ASSETS), []);
  return isOffline ? <OfflineErrorView /> : <AssetsTabContainer componentId={componentId} />;
}
