import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { isWorkOrderOverdue } from "#/i18n/dueDates";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { type I18n, useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemLayout } from "#/ui/lists/ListItemLayout";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderName, getWorkOrderPlace } from "#/workorders/shared/getWorkOrderName";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";
import { useOpenWorkOrderRow } from "#/workorders/shared/rows/useOpenWorkOrderRow";
import type { IWorkOrderListItemFragment } from "#/workorders/shared/rows/WorkOrderListItem.generated";
import { WorkOrderOverdueBadge } from "#/workorders/shared/rows/WorkOrderOverdueBadge";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";
import { PLANNED } from "#/workorders/shared/status/statuses";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";

/** A work order, or a planned occurrence of a repeating one, which doesn't exist yet. */
export type ListedWorkOrder = Omit<IWorkOrderListItemFragment, "status" | "__typename"> & {
  status: IWorkOrderStatus | typeof PLANNED;
};

interface Props {
  workOrder: ListedWorkOrder;
  onNavigate: () => void;
  /** It was changed offline, and the service doesn't know yet. */
  hasPendingDataToSync?: boolean;
  /** Makes the row compact. */
  hideThumbnail?: boolean;
  hideAssignees?: boolean;
  hideRequestedBy?: boolean;
  /** For compact rows only. */
  horizontalPaddingValue?: number;
}

/** The row by which every list shows a work order. */
export function WorkOrderListRow({
  workOrder,
  onNavigate,
  hasPendingDataToSync = false,
  hideThumbnail = false,
  hideAssignees = false,
  hideRequestedBy = false,
  horizontalPaddingValue,
}: Props) {
  const { id, title, status, thumbnail, teams, assignees, isUnreadForMe } = workOrder;
  const press = useOpenWorkOrderRow({ id, status, onNavigate });
  const isPlanned = status === PLANNED;
  const dot = getDot(isPlanned, hasPendingDataToSync, isUnreadForMe);
  const layout = { ...press, style: isPlanned && styles.planned };
  const avatars = !hideAssignees && teams.length + assignees.length > 0 && (
    <StackedAvatars teams={teams} users={assignees} size={20} style={styles.avatars} />
  );
  const renderBody = (emphasis?: StyleProp<TextStyle>) => (
    <Body workOrder={workOrder} hideRequestedBy={hideRequestedBy} emphasis={emphasis} />
  );

  if (hideThumbnail) {
    return (
      <ListItemLayout
        {...layout}
        startMarginContent={null}
        style={[layout.style, { paddingHorizontal: horizontalPaddingValue }]}
      >
        <View style={styles.titleLine}>
          {dot === ThumbnailDot.UNREAD && <View style={styles.unreadDot} />}
          <ThemedText
            size="Normal"
            color={dot ? "textEmphasis" : "textDefault"}
            weight={dot ? "SemiBold" : "Normal"}
            numberOfLines={ListItemThumbnail.TITLE_LINES}
            style={styles.title}
          >
            {title}
          </ThemedText>
          {avatars}
        </View>
        {renderBody(dot ? ListItemThumbnail.unreadStyle : undefined)}
      </ListItemLayout>
    );
  }
  return (
    <ListItemThumbnail
      {...layout}
      title={title}
      renderTitleSuffix={avatars ? () => avatars : undefined}
      renderBody={renderBody}
      thumbnail={thumbnail}
      thumbnailPlaceholder={WorkOrderPlaceholder}
      dot={dot}
    />
  );
}

function getDot(isPlanned: boolean, isPending: boolean, isUnread: boolean): ThumbnailDot {
  if (isPlanned) return ThumbnailDot.NONE;
  if (isPending) return ThumbnailDot.PENDING;
  return isUnread ? ThumbnailDot.UNREAD : ThumbnailDot.NONE;
}

interface BodyProps extends Pick<Props, "workOrder" | "hideRequestedBy"> {
  emphasis?: StyleProp<TextStyle>;
}

function Body({ workOrder, hideRequestedBy, emphasis }: BodyProps) {
  const { i18n } = useTranslation();
  const { seqId, status, statusVariant, priority } = workOrder;
  const name = (seqId && status !== PLANNED ? getWorkOrderName : getWorkOrderPlace)(workOrder, 2);
  const isOverdue = useAtThisMoment(
    (now) => status !== PLANNED && isWorkOrderOverdue(status, getDueDate(workOrder), now),
  );
  return (
    <View style={styles.body}>
      {!hideRequestedBy && (
        <ThemedText numberOfLines={1} style={[ListItemThumbnail.bodyTextStyle, emphasis]}>
          {describeOrigin(i18n, workOrder)}
        </ThemedText>
      )}
      <View style={[styles.line, styles.nameLine]}>
        {!!name && <ThemedText style={[ListItemThumbnail.bodyTextStyle, styles.name]}>{name}</ThemedText>}
        <WorkOrderPriorityBadge priority={priority} grayscale={status === PLANNED} />
      </View>
      <View style={styles.line}>
        <WorkOrderStatusBadge status={status} statusVariant={statusVariant} />
        {isOverdue && <WorkOrderOverdueBadge />}
      </View>
    </View>
  );
}

/** Who asked for the work order, or who has done it. */
function describeOrigin(i18n: I18n, { status, statusUser }: ListedWorkOrder): string {
  const user = statusUser && getFullName(statusUser);
  if (status === IWorkOrderStatus.Done) {
    if (!user) return i18n.t("completed");
    return i18n.t("completedBy", { user, context: getGenderContextForEntityLabel(i18n, "workOrder") });
  }
  return user ? i18n.t("requestedBy", { user }) : i18n.t("requested");
}

const styles = StyleSheet.create({
  planned: { backgroundColor: Colors.backgroundShade },
  avatars: { marginLeft: baseUnit },
  titleLine: { flexDirection: "row", alignItems: "center" },
  unreadDot: { width: 6, height: 6, marginRight: 6, borderRadius: 3, backgroundColor: Colors.accent },
  title: { flex: 1 },
  body: { gap: 2 },
  line: { flexDirection: "row", alignItems: "center", gap: baseUnit },
  /** A long name leaves no room beside it. */
  nameLine: { flexWrap: "wrap", rowGap: 2 },
  name: { flexShrink: 1 },
});
