/*
 * Lays out a stream of activity as plain views, with the same grouping and rows as the full
 * stream. The headings don't lead to the work orders here: the one way on is the link at the end,
 * which appears when the thread says that it has more. A stream without groups shows the empty
 * text alone.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { groupActivity } from "#/messaging/shared/activity/groupActivity";
import { NoActivity } from "#/messaging/shared/activity/NoActivity";
import { SystemMessageRow } from "#/messaging/shared/SystemMessageRow";
import { isUserMessage, type MessageThread } from "#/messaging/shared/ThreadMessage";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";

interface Props {
  activity: MessageThread;
  onGoToActivityList: () => void;
}

/** The latest of a stream, for a screen that scrolls by itself. */
export function ActivityStreamPreview({ activity, onGoToActivityList }: Props) {
  const { t } = useTranslation();
  // Nothing is virtualized here: all messages passed in are rendered at once, so the caller has to
  // keep their number small.
  const groups = groupActivity(activity);
  if (groups.length === 0) return <NoActivity />;

  // The id of a work order couldn't serve as the key, since messages about 10, 20 and 10 again
  // make three groups, two of them for 10. A group without a work order keeps its empty title,
  // whose padding still parts it from the group above, but has no name line.
  return (
    <View>
      {groups.map(({ key, workOrder, data }) => (
        <View key={key}>
          <ThemedText color="textDefault" size="Small" weight="SemiBold" style={styles.title}>
            {workOrder?.title}
          </ThemedText>
          {workOrder && (
            <ThemedText color="textSupporting" size="Small" style={styles.name}>
              {getWorkOrderName(workOrder, 2)}
            </ThemedText>
          )}
          {data.map((message) => (
            <SystemMessageRow
              key={message.id}
              message={message}
              viewContext="streamPreview"
              showInfos
              messagePrefix={isUserMessage(message) ? t("activity-stream::commented") : undefined}
            />
          ))}
        </View>
      ))}
      {activity.thread?.hasMore && (
        <Touchable style={styles.more} onPress={onGoToActivityList}>
          <ThemedText color="textEmphasis" size="Small">
            {t("actions.showMore")}
          </ThemedText>
          <Chevron />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The side padding is the same as that of the `streamPreview` rows, so titles, names and messages
 * begin at one edge.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 2 * baseUnit, paddingTop: 2 * baseUnit },
  name: { paddingHorizontal: 2 * baseUnit },
  more: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: baseUnit,
    padding: 2 * baseUnit,
  },
});
