import { StyleSheet, View } from "react-native";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import type { ComponentProps } from "#/platform/navigation/types";
import { usePassOnPress } from "#/platform/navigation/usePassOnPress";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";
import { Loader } from "#/ui/feedback/Loader";

/** Every screen that asks the service has it. */
const OfflineErrorView = showWhenLoaded(
  loadOnce(async () => (await import("#/ui/query/OfflineErrorView")).OfflineErrorView),
);

/** Stands in the place of a screen whose code a browser still fetches, or can't fetch without a connection. */
export function WaitingForCode({ componentId = "" }: Partial<ComponentProps>) {
  const { isInternetReachable } = useZLNetworkState();
  usePassOnPress(componentId);
  if (isInternetReachable === false) return <OfflineErrorView />;
  // Without a background: a sheet leaves the screen below in sight.
  return (
    <View style={styles.loader}>
      <Loader size="large" />
    </View>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1, alignItems: "center", justifyContent: "center" } });
