import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { formatDuration2 } from "#/i18n/durations";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { AddActionSection } from "#/ui/rows/AddActionSection";
import { SectionRow } from "#/ui/rows/SectionRow";
import type { SummaryUser } from "#/workorders/details/entries/SummarySection";
import { UserEntriesHeader } from "#/workorders/details/entries/UserEntriesHeader";
import type { ITimeInfoFragment } from "#/workorders/shared/time/overview/TimeInfoFragment.generated";
import { UserWorkOrderTimeItem } from "#/workorders/shared/time/overview/UserWorkOrderTimeItem";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";

interface Props {
  user: SummaryUser;
  timeInfo?: ITimeInfoFragment | null;
  getOnPress: (time: IWorkOrderTimeListItemFragment) => (() => void) | undefined;
  onCreate?: () => void;
  onFetchMore?: FetchMore;
}

export function UserWorkOrderTimeList({ user, timeInfo, getOnPress, onCreate, onFetchMore }: Props) {
  const { t, i18n, labels } = useTexts();
  const localization = useLocalizationInformation();
  const { userTotalTime, userTotalCost, trackedTimes } = timeInfo ?? {};
  const times = trackedTimes?.data ?? [];
  const title = t("work-orders-time::timeEntry", { count: times.length || ObjectCount.MULTIPLE });

  return (
    <>
      <UserEntriesHeader
        user={user}
        avatarSize={40}
        figure={userTotalTime ? formatDuration2(i18n, userTotalTime) : undefined}
        detail={
          userTotalCost
            ? t("work-orders-time::totalCostAmount", {
                amount: formatCentsCurrency(userTotalCost, localization),
              })
            : undefined
        }
      />
      {times.length === 0 && onCreate ? (
        <AddActionSection
          title={title}
          description={t("work-orders-time::addTimeEntriesToWorkOrder", labels)}
          actionText={t("work-orders-time::createTimeEntry")}
          onAction={onCreate}
        />
      ) : (
        <FlatList
          data={times}
          keyExtractor={({ id }) => String(id)}
          refreshControl={<AsyncRefreshControl />}
          ListHeaderComponent={<SectionRow label={title} labelFullWidth />}
          ListFooterComponent={
            <>
              <LoadMoreFooter hasMore={!!onFetchMore} onFetchMore={onFetchMore} />
              <FloatingCreateButton.BottomSpacer />
            </>
          }
          renderItem={({ item }) => <UserWorkOrderTimeItem time={item} onPress={getOnPress(item)} />}
        />
      )}
    </>
  );
}
