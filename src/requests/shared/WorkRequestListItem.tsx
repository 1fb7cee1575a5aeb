import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { CompactRequestRow } from "#/requests/shared/CompactRequestRow";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { baseUnit } from "#/theme/Dimensions";
import { ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { RequestPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderPlace } from "#/workorders/shared/getWorkOrderName";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";
import { getTranslatedWorkOrderStatus } from "#/workorders/shared/status/statuses";

interface Props {
  workRequest: IRequesterWorkRequestListWorkRequestFragment;
  onNavigate: () => void;
  /** The compact form, for lists of pending requests. */
  hideThumbnail?: boolean;
  horizontalPaddingValue?: number;
}

/** The row by which every list shows a request. */
export const WorkRequestListItem = ({ hideThumbnail, ...row }: Props) =>
  hideThumbnail ? <CompactRequestRow {...row} /> : <FullRow {...row} />;

function FullRow({ workRequest, onNavigate }: Props) {
  const { title, thumbnail, unreadForMe, asset, priority, workOrder } = workRequest;
  const { i18n, labels } = useTexts();
  // Otherwise it would pass for done.
  const variant = workOrder?.statusVariant && getTranslatedWorkOrderStatus(i18n, workOrder.statusVariant);
  const person = [variant, usePersonText(workRequest)].filter(Boolean).join(" – ");
  const place = getWorkOrderPlace(workRequest);
  const [first, second] = place
    ? [`${asset ? labels.asset : labels.location}: ${place}`, person]
    : [person, ""];
  return (
    <ListItemThumbnail
      title={title}
      thumbnail={thumbnail}
      thumbnailPlaceholder={RequestPlaceholder}
      dot={unreadForMe ? ThumbnailDot.UNREAD : ThumbnailDot.NONE}
      onPress={onNavigate}
      renderBody={(emphasis) => (
        <>
          <ThemedText style={[ListItemThumbnail.bodyTextStyle, emphasis]}>
            {first || ListItemThumbnail.BLANK}
          </ThemedText>
          <View style={styles.line}>
            <ThemedText style={[ListItemThumbnail.bodyTextStyle, emphasis, styles.text]}>
              {second || ListItemThumbnail.BLANK}
            </ThemedText>
            {priority && <WorkOrderPriorityBadge priority={priority} />}
          </View>
        </>
      )}
    />
  );
}

/** Names the reviewer, or else who asked. The person who reads the list isn't named to themselves. */
function usePersonText({
  reviewer,
  creator,
}: Pick<IRequesterWorkRequestListWorkRequestFragment, "reviewer" | "creator">): string {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  if (reviewer && reviewer.id !== user?.id) return t("reviewedBy", { user: getFullName(reviewer) });
  if (creator && creator.id !== user?.id) return t("requestedBy", { user: getFullName(creator) });
  return "";
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "flex-end", gap: baseUnit },
  text: { flex: 1 },
});
