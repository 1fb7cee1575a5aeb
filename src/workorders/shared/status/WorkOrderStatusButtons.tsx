import { StyleSheet, View } from "react-native";
import type { IWorkOrderStatus, IWorkOrderStatusVariant } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { isNarrowDevice, viewportWidth } from "#/platform/device/deviceClasses";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import {
  getTranslatedWorkOrderStatus,
  type ShownStatus,
  statuses,
  statusList,
} from "#/workorders/shared/status/statuses";

interface Props {
  currentStatus: IWorkOrderStatus;
  /** Why the work order ended without being done. */
  statusVariant?: IWorkOrderStatusVariant | null;
  isUpdating?: boolean;
  onChangeStatus: (status: IWorkOrderStatus) => void;
}

/** The statuses side by side, the current one filled. */
export function WorkOrderStatusButtons({
  currentStatus,
  statusVariant,
  isUpdating = false,
  onChangeStatus,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.container}>
      <ThemedText color="textDefault" size="Normal">
        {t("workOrders::statusText")}{" "}
        <ThemedText color="textSupporting" size="Small">
          {`(${isUpdating ? t("updating") : t("work-orders-details::tapToUpdateStatus")})`}
        </ThemedText>
      </ThemedText>
      <View style={styles.buttons}>
        {statusList.map((status) => {
          const isActive = status === currentStatus;
          return (
            <WorkOrderStatusButton
              key={status}
              active={isActive}
              disabled={isUpdating}
              status={isActive && statusVariant ? statusVariant : status}
              onPress={() => onChangeStatus(status)}
            />
          );
        })}
      </View>
    </View>
  );
}

interface ButtonProps {
  active: boolean;
  disabled: boolean;
  status: ShownStatus;
  onPress: () => void;
}

function WorkOrderStatusButton({ active, disabled, status, onPress }: ButtonProps) {
  const { i18n } = useTranslation();
  const { iconSVG: Icon, color } = statuses[status];
  const fill = { backgroundColor: Colors[color], borderColor: Colors[color] };
  return (
    <Touchable
      role="radio"
      aria-checked={active}
      disabled={active || disabled}
      style={[styles.button, active && fill, disabled && styles.disabled]}
      onPress={onPress}
    >
      <Icon size={24} fill={active ? Colors.white : Colors.iconEmphasis} />
      <ThemedText
        color={active ? "textInverted" : "textEmphasis"}
        size="Tiny"
        weight="SemiBold"
        textAlign="center"
        maxFontSizeMultiplier={isNarrowDevice ? 1 : 1.2}
      >
        {getTranslatedWorkOrderStatus(i18n, status)}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { gap: 1.5 * baseUnit, padding: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
  buttons: { flexDirection: "row", gap: viewportWidth < 375 ? 4 : 8 },
  button: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit / 2,
    minHeight: 8 * baseUnit,
    paddingHorizontal: baseUnit / 2,
    paddingVertical: baseUnit,
    borderWidth: 1,
    borderRadius,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
  },
  disabled: { opacity: 0.5 },
});
