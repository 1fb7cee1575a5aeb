/*
 * Draws one row in a meter's list of upcoming work orders. The due date is worked out first and
 * decides what stands at the end of the line below the title: a badge once it has passed, the date
 * itself before that. Pressing the row opens the details of the work order.
 */
import { StyleSheet, View } from "react-native";
import { isOverdue } from "#/i18n/dueDates";
import { LocalizedDueDate } from "#/i18n/shownDates/localizedDates";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import type { IMeterUpcomingWorkOrderFragment } from "#/meters/upcoming/MeterUpcomingWorkOrderFragment.generated";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { navigation } from "#/platform/navigation/navigation";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";
import { WorkOrderOverdueBadge } from "#/workorders/shared/rows/WorkOrderOverdueBadge";

interface Props {
  /**
   * The details are pushed from this component, so it has to be the screen that shows the list.
   */
  componentId: string;
  workOrder: IMeterUpcomingWorkOrderFragment;
}

export function MeterUpcomingWorkOrder({ componentId, workOrder }: Props) {
  const dueDate = getDueDate(workOrder);
  // A missing due date becomes false, so such a work order isn't late, and neither badge nor date
  // is drawn.
  const isLate = useAtThisMoment((now) => !!dueDate && isOverdue(dueDate, now));
  return (
    <ListItemThumbnail
      title={workOrder.title}
      thumbnail={workOrder.thumbnail}
      thumbnailPlaceholder={WorkOrderPlaceholder}
      onPress={() => void navigation.push(componentId, getWorkOrderDetails(workOrder.id))}
      renderTitleSuffix={() => (
        <StackedAvatars teams={workOrder.teams} users={workOrder.assignees} size={20} maxImageCount={2} />
      )}
    >
      <View style={styles.line}>
        <ThemedText style={ListItemThumbnail.bodyTextStyle}>#{workOrder.seqId}</ThemedText>
        {isLate && <WorkOrderOverdueBadge dueDate={dueDate} />}
        {dueDate && !isLate && (
          <ThemedText style={ListItemThumbnail.bodyTextStyle}>
            <LocalizedDueDate dueDate={dueDate} />
          </ThemedText>
        )}
      </View>
    </ListItemThumbnail>
  );
}

/**
 * The number stands at the left edge and the badge or date at the right one.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
