import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { getOfflineSyncing } from "#/layouts/offline";
import { clearBrickedSyncingState } from "#/offline/shared/clearBrickedSyncingState";
import { useOfflinePendingData } from "#/offline/shared/useOfflinePendingData";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { OfflineSplashView } from "#/ui/query/OfflineSplashView";

interface Props {
  componentId: string;
  organizationId: number;
  workOrderId: number;
  isLoading: boolean;
}

export function WorkOrderSyncingView({ componentId, organizationId, workOrderId, isLoading }: Props) {
  const { t, labels } = useTexts();
  const pendingData = useOfflinePendingData(organizationId, workOrderId);
  const seemsStuck = !pendingData && !isLoading;

  useEffect(() => {
    if (seemsStuck) void clearBrickedSyncingState(organizationId, workOrderId);
  }, [seemsStuck, organizationId, workOrderId]);

  return (
    <OfflineSplashView title={t("workOrders::thisWorkOrderIsCurrentlySync", labels)}>
      <Button
        text={t("actions.seeStatus")}
        isFlex={false}
        style={styles.button}
        onPress={() => void navigation.push(componentId, getOfflineSyncing())}
      />
    </OfflineSplashView>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 6 * baseUnit } });
