import { StyleSheet, View } from "react-native";
import { IWorkOrderStatus, type IWorkOrderStatusVariant } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { ThemedText } from "#/ui/text/ThemedText";
import {
  getTranslatedWorkOrderStatus,
  isShownStatus,
  type ShownStatus,
  statuses,
} from "#/workorders/shared/status/statuses";

interface Props {
  status: ShownStatus;
  /** Why the work order ended without being done. Shown in place of the status. */
  statusVariant?: IWorkOrderStatusVariant | null;
  fontSize?: number;
}

const UNKNOWN = { iconSVG: undefined, color: "textDefault" } as const;

export function WorkOrderStatusBadge({ status, statusVariant, fontSize }: Props) {
  const { i18n } = useTranslation();
  const shown = statusVariant ?? status;
  const { iconSVG: Icon, color } = (isShownStatus(shown) && statuses[shown]) || UNKNOWN;
  const isTinted = shown === IWorkOrderStatus.InProgress || shown === IWorkOrderStatus.Done;
  return (
    <View style={styles.badge}>
      {Icon && <Icon size={14} fill={Colors[color]} />}
      <ThemedText
        size="VerySmall"
        color={isTinted ? color : "textDefault"}
        numberOfLines={1}
        style={fontSize !== undefined && { fontSize }}
      >
        {getTranslatedWorkOrderStatus(i18n, shown)}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 4 },
});
