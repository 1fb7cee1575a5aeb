import { useDeferredValue, useEffect, useEffectEvent } from "react";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import type { PickedTeam } from "#/data/pickedEntities";
import { ITutorialPlatform } from "#/data/schema.generated";
import { useUserTutorialsQuery } from "#/onboarding/shared/useUserTutorialsQuery";
import { refetchAll, refetchQuietly } from "#/overview/data/refetchAll";
import { useOverviewStatisticsQuery } from "#/overview/data/useOverviewStatisticsQuery";
import { useOverviewToDoListQuery } from "#/overview/data/useOverviewToDoListQuery";
import { useOverviewWorkOrderListQuery } from "#/overview/data/useOverviewWorkOrderListQuery";
import { useRecentActivity } from "#/overview/data/useRecentActivity";
import { useSelections } from "#/overview/data/useSelections";
import { useUserTeamsQuery } from "#/overview/data/useUserTeamsQuery";
import { WorkRequestUpsertedSubscriptionDocument } from "#/requests/shared/WorkRequestUpsertedSubscription.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";
import { WorkOrderUpsertedSubscriptionDocument } from "#/workorders/shared/data/list/WorkOrderUpsertedSubscription.generated";

const pagination = { limit: ZL_PAGINATION_LIMIT.MINUSCULE };

export type OverviewQueries = ReturnType<typeof useOverviewQueries>;

export function useOverviewQueries(componentId: string, selectedTeam: PickedTeam | undefined, skip: boolean) {
  const { user, organization } = useAuthUserRole();
  const teams = useUserTeamsQuery();
  const selections = useSelections(teams.data?.me?.teams, selectedTeam);
  // Without the person's teams, "everything else" would first count their work too, and then jump to the right figure.
  // Deferred, so that the figures are drawn before the cards below them ask.
  const awaitsTeams = useDeferredValue(teams.loading && !teams.data);
  const ofCards = { skip: skip || awaitsTeams };

  const statistics = useOverviewStatisticsQuery(
    { filters: selections.dueToday.filters, thisWeekDateRange: selections.completed.dateRange },
    { skip },
  );
  const toDo = useOverviewToDoListQuery(
    { userId: user?.id ?? 0, pagination, otherWOFilters: selections.everythingElse.filters },
    ofCards,
  );
  const teamList = useOverviewWorkOrderListQuery({ ...selections.selectedTeam, pagination }, ofCards);
  const tutorials = useUserTutorialsQuery(
    { input: { platform: ITutorialPlatform.Native, supportedSteps: ["SKIP", "COMPLETE"] } },
    { skip },
  );
  const onNews = useRefreshAfterChanges(
    componentId,
    () => !skip && refetchQuietly(teams, statistics, ...(awaitsTeams ? [] : [toDo, teamList])),
  );
  const subject = organization && !skip ? { organizationId: organization.id } : undefined;
  useLiveEvents("overviewWorkOrders", WorkOrderUpsertedSubscriptionDocument, subject, onNews);
  useLiveEvents("overviewRequests", WorkRequestUpsertedSubscriptionDocument, subject, onNews);
  const activity = useRecentActivity(componentId, skip);
  const catchUp = useEffectEvent(() => {
    onNews();
    if (!skip) refetchAll(activity);
  });
  useEffect(() => onMissedChanges(() => catchUp()), []);

  return {
    teams,
    statistics,
    toDo: { ...toDo, loading: toDo.loading || awaitsTeams },
    teamList: { ...teamList, loading: teamList.loading || awaitsTeams },
    tutorials,
    activity,
    onRefetchQueries: () => refetchAll(teams, statistics, toDo, teamList, activity, tutorials),
  };
}
