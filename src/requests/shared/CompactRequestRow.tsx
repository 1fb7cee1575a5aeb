import { use } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { PendingIcon } from "#/ui/icons/states";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderPlace } from "#/workorders/shared/getWorkOrderName";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";

interface Props {
  workRequest: IRequesterWorkRequestListWorkRequestFragment;
  horizontalPaddingValue?: number;
  onNavigate: () => void;
}

export function CompactRequestRow({ workRequest, horizontalPaddingValue = 0, onNavigate }: Props) {
  const hasLine = use(RowLineContext);
  const { t } = useTranslation();
  const { title, creator, priority, unreadForMe } = workRequest;
  const place = getWorkOrderPlace(workRequest);
  return (
    <Touchable
      style={[styles.row, hasLine && styles.border, { paddingHorizontal: horizontalPaddingValue }]}
      onPress={onNavigate}
    >
      <View style={styles.line}>
        {unreadForMe && <View style={styles.dot} />}
        <ThemedText
          color="textDefault"
          size="Normal"
          weight={unreadForMe ? "SemiBold" : "Normal"}
          numberOfLines={ListItemThumbnail.TITLE_LINES}
          style={styles.text}
        >
          {title}
        </ThemedText>
      </View>
      {!!place && (
        <ThemedText color="textSupporting" size="Small">
          {place}
        </ThemedText>
      )}
      {creator && (
        <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
          {t("requestedBy", { user: getFullName(creator) })}
        </ThemedText>
      )}
      <View style={styles.line}>
        <PendingIcon />
        <ThemedText color="textSupporting" size="Small" style={styles.text}>
          {t("work-requests::status.pending")}
        </ThemedText>
        {priority && <WorkOrderPriorityBadge priority={priority} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: baseUnit / 2, paddingVertical: 1.5 * baseUnit },
  border: { borderBottomWidth: borderWidth, borderColor: Colors.borderDefault },
  line: { flexDirection: "row", alignItems: "center", gap: baseUnit },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.accent },
  text: { flex: 1 },
});
