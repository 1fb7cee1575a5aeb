import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { OfflineListBanner } from "#/offline/list/OfflineListBanner";
import { useOfflineBars } from "#/offline/list/useOfflineBars";
import { useOfflineSections } from "#/offline/list/useOfflineSections";
import { useOfflineWorkOrderList } from "#/offline/useOfflineWorkOrderList";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { SectionList } from "#/ui/lists/SectionList";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { OfflineSplashView } from "#/ui/query/OfflineSplashView";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { Colors } from "#/theme/Colors";
import { StopwatchSectionContainer } from "#/workorders/shared/time/stopwatch/StopwatchSectionContainer";
import { EmptyWorkOrders } from "#/workorders/shared/rows/EmptyWorkOrders";
import { WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  componentId: string;
}

/** The work orders' tab in offline mode: what the device holds, with what was done to it. */
export function WorkOrderListOfflineCacheContainer({ componentId }: Props) {
  useOfflineBars(componentId);
  return (
    <FreezeWithSettings componentId={componentId}>
      <CachedWorkOrders componentId={componentId} />
    </FreezeWithSettings>
  );
}

function CachedWorkOrders({ componentId }: Props) {
  const { t, labels } = useTexts();
  const { user, organization } = useAuthUserRole();
  const { data, pendingData, loading, refetch } = useOfflineWorkOrderList(organization?.id ?? 0);
  const sections = useOfflineSections(data, user?.id);
  const isEmpty = data.length === 0;

  return (
    <View style={styles.fill}>
      <OfflineListBanner hideDefault={isEmpty && !loading} />
      {isEmpty && loading && <CenteredLoader />}
      {isEmpty && !loading && <OfflineSplashView title={t("offline::noCachedWorkOrders", labels)} />}
      {!isEmpty && (
        <SectionList
          style={styles.fill}
          sections={sections}
          extraData={pendingData}
          keyExtractor={({ id }: CachedWorkOrder) => String(id)}
          renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
          renderItem={({ item }) => (
            <WorkOrderListRow
              workOrder={item}
              hasPendingDataToSync={!!pendingData?.[item.id]}
              onNavigate={() => navigation.push(componentId, getWorkOrderDetails(item.id))}
            />
          )}
          ListHeaderComponent={
            <StopwatchSectionContainer
              componentId={componentId}
              from="WorkOrderListOfflineCacheContainer"
              workOrders={data}
            />
          }
          ListEmptyComponent={<EmptyWorkOrders emptyType="FILTER" />}
          refreshControl={<AsyncRefreshControl onRefresh={refetch} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: Colors.backgroundDefault } });
