import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { typesAbove } from "#/platform/controls/inputStyles";
import { isAndroid } from "#/platform/device/device";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { DropShadow } from "#/theme/DropShadow";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { SAFE_AREA_ADJUSTMENT } from "#/ui/containers/screenHeights";
import { useIsKeyboardVisible } from "#/ui/hooks/useIsKeyboardVisible";
import { StopwatchSheet } from "#/workorders/shared/time/stopwatch/StopwatchSheet";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";

export const WorkOrderDetailsFooterHeight = 80;

/** A colleague may complete the work order while the person's own stopwatch runs. */
const isOver = (status: IWorkOrderStatus, timer: WorkOrderTimer): boolean =>
  status === IWorkOrderStatus.Done && !(timer.isAvailable && timer.isActive);

/** For the scroll view under the footer, so that its end isn't covered. */
export function getRoomForFooter(status: IWorkOrderStatus, timer: WorkOrderTimer) {
  if (isOver(status, timer)) return {};
  return isAndroid
    ? { contentContainerStyle: styles.room, style: typesAbove(WorkOrderDetailsFooterHeight) }
    : { contentInset: { bottom: WorkOrderDetailsFooterHeight + SAFE_AREA_ADJUSTMENT } };
}

interface Props {
  status: IWorkOrderStatus;
  timer: WorkOrderTimer;
  /** Draws a strip behind the buttons. Without it they float over the content. */
  isPanel: boolean;
  children: ReactNode;
}

/** The bar at the foot of the details and of the procedure, for as long as there is work to do. */
export function WorkOrderFooter({ status, timer, isPanel, children }: Props) {
  const { isRequester } = useAuthUserRole();
  const isKeyboardVisible = useIsKeyboardVisible();
  const isHidden = isRequester || isOver(status, timer) || (isAndroid && isKeyboardVisible);
  return (
    <>
      {!isHidden && (
        <View style={[styles.bar, isPanel && styles.panel]}>
          <SafeAreaContainer isFlex={false}>
            <View style={styles.row}>{children}</View>
          </SafeAreaContainer>
        </View>
      )}
      {/* Not inside the bar, which disappears as soon as the sheet opens the keyboard. */}
      {timer.sheet && <StopwatchSheet {...timer.sheet} />}
    </>
  );
}

const styles = StyleSheet.create({
  room: { paddingBottom: WorkOrderDetailsFooterHeight },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0 },
  panel: { ...DropShadow, shadowRadius: 6, elevation: 12, backgroundColor: Colors.backgroundDefault },
  row: { flexDirection: "row", alignItems: "center", gap: baseUnit, padding: 2 * baseUnit },
});
