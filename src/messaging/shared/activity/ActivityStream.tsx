/*
 * Renders a stream of activity as a list in sections, one for each group of messages, below two
 * check boxes that decide what the stream holds. The caller owns the settings and the data; this
 * component groups what it is given and reports taps back. The activity goes through
 * `useSteadyList` before it is grouped. The header of a section leads to its work order, and the
 * footer asks for older messages.
 */
import { StyleSheet, Text, View } from "react-native";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { type DueDate, formatDueDate } from "#/i18n/dueDates";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { type ActivityGroup, groupActivity } from "#/messaging/shared/activity/groupActivity";
import { NoActivity } from "#/messaging/shared/activity/NoActivity";
import { useActivitySettings } from "#/messaging/shared/activity/useActivitySettings";
import { SystemMessageRow } from "#/messaging/shared/SystemMessageRow";
import { isUserMessage, type MessageThread, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { TappableCheckBoxWithLabel } from "#/ui/controls/MarkWithLabel";
import { Loader } from "#/ui/feedback/Loader";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionList } from "#/ui/lists/SectionList";
import { useSteadyList } from "#/ui/lists/useSteadyList";
import { ListRow } from "#/ui/rows/ListRow";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";

/**
 * The settings and their toggles are taken just as the hook returns them. They have to come from
 * the same call that feeds the query, or the check boxes wouldn't change what is loaded.
 */
interface Props extends ReturnType<typeof useActivitySettings> {
  activity: MessageThread;
  loading: boolean;
  onGoToWorkOrder: (workOrderId: number) => void;
  onFetchMore?: FetchMore;
}

/** Changes and comments by work order, newest first. */
export function ActivityStream({ activity, loading, onGoToWorkOrder, onFetchMore, ...settings }: Props) {
  const { t } = useTranslation();
  // These two belong together: the sections are built from `value`, not from `activity`, and
  // `listProps` go to the list that shows them.
  const { value, listProps } = useSteadyList(activity);
  // Put before comments only, as `isUserMessage` decides below. Changes are full sentences already
  // and get no prefix.
  const commented = t("activity-stream::commented").toLowerCase();

  // A group without a work order gets no header. The date is checked and then written over the
  // spread copy because checking a nested field doesn't narrow the type of the object around it:
  // this way `DueDateNote` receives a date that can't be null.
  const renderHeader = ({ workOrder }: Pick<ActivityGroup, "workOrder">) =>
    workOrder ? (
      <ListRow
        style={styles.group}
        onPress={() => onGoToWorkOrder(workOrder.id)}
        body={
          <>
            <ThemedText color="textDefault" size="Small" weight="SemiBold" textAlign="left" numberOfLines={1}>
              {workOrder.title}
              {workOrder.dueDate?.date && (
                <DueDateNote dueDate={{ ...workOrder.dueDate, date: workOrder.dueDate.date }} />
              )}
            </ThemedText>
            <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
              {getWorkOrderName(workOrder, 2)}
            </ThemedText>
          </>
        }
      />
    ) : null;

  // The order of the props on the list matters: `listProps` are spread last and win over those
  // before them. Rows start with their dates shown, though a tap still hides them. The check boxes
  // stand above the list and not in it, so they don't scroll away and remain within reach when the
  // stream is empty.
  return (
    <View style={styles.screen}>
      <View style={styles.settings}>
        <View style={styles.loader}>{loading && <Loader size="small" />}</View>
        <TappableCheckBoxWithLabel
          size={16}
          label={t("activity-stream::labels.showComments")}
          isChecked={settings.showComments}
          onPress={settings.onToggleComments}
        />
        <TappableCheckBoxWithLabel
          size={16}
          label={t("activity-stream::labels.showAllUpdates")}
          isChecked={settings.showAllUpdates}
          onPress={settings.onToggleAllUpdates}
        />
      </View>
      <SectionList<ThreadMessage, Pick<ActivityGroup, "workOrder">>
        sections={groupActivity(value)}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => renderHeader(section)}
        renderItem={({ item }) => (
          // Lines part the work orders here, not their messages.
          <RowLineContext value={false}>
            <SystemMessageRow
              message={item}
              viewContext="streamView"
              showInfos
              messagePrefix={isUserMessage(item) ? commented : undefined}
            />
          </RowLineContext>
        )}
        renderSectionFooter={() => <View style={styles.afterGroup} />}
        ListEmptyComponent={NoActivity}
        ListFooterComponent={
          <LoadMoreFooter hasMore onFetchMore={onFetchMore} text={t("activity-stream::labels.loadOlder")} />
        }
        refreshControl={<AsyncRefreshControl />}
        style={styles.screen}
        {...listProps}
      />
    </View>
  );
}

/**
 * A component of its own because it calls hooks, which the header's render function must not do,
 * the more so as some work orders have no due date. Its plain `Text` is nested in the title's text
 * and takes over that style, as React Native does with nested text.
 */
function DueDateNote({ dueDate }: { dueDate: DueDate }) {
  const { t } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  // The wording can depend on the present moment, so the formatter gets `now` from the hook
  // instead of reading the clock itself.
  const date = useAtThisMoment((now) => formatDueDate(dueDate, now, dateFormatLocale));
  return <Text>{t("activity-stream::dueDate", { date })}</Text>;
}

/**
 * The box for the loader takes up the free width whether or not it holds the spinner. This keeps
 * the check boxes at the end of the row, where they don't jump when loading starts or stops.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backgroundDefault },
  settings: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "flex-end",
    columnGap: 2 * baseUnit,
    // In a language with long words they wrap: a finger must not touch both.
    rowGap: 2.5 * baseUnit,
    minHeight: 6 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: 1.25 * baseUnit,
  },
  loader: { flex: 1, alignItems: "flex-start" },
  group: {
    borderTopWidth: borderWidth,
    borderBottomWidth: borderWidth,
    borderColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundShade,
  },
  afterGroup: { height: 4 * baseUnit },
});
