import { Suspense, useState } from "react";
import { appActions } from "#/data/appActions";
import { isAuthorizationError } from "#/data/errors/errorKinds";
import type { PickedTeam } from "#/data/pickedEntities";
import { useIsOffline } from "#/data/store/offlineSettings";
import { refetchAll } from "#/overview/data/refetchAll";
import { useOverviewQueries } from "#/overview/data/useOverviewQueries";
import { useFirstVisit } from "#/overview/firstVisit/useFirstVisit";
import { OverviewView } from "#/overview/OverviewView";
import { useScrollPosition } from "#/overview/page/useScrollPosition";
import { useStatusSheet } from "#/overview/sheets/useStatusSheet";
import { getToDoOptions } from "#/overview/todo/getToDoOptions";
import { lazyComponent } from "#/platform/runtime/lazyComponent";
import { QueryErrorView } from "#/ui/query/QueryErrorView";

const OverviewAwarenessCarousel = lazyComponent(
  async () => (await import("#/overview/firstVisit/OverviewAwarenessCarousel")).OverviewAwarenessCarousel,
);

const logOut = () => void appActions.logout("OverviewContainer");

export function OverviewContainer({ componentId }: { componentId: string }) {
  const isOffline = useIsOffline();
  const [selectedTeam, onSetSelectedTeam] = useState<PickedTeam>();
  const queries = useOverviewQueries(componentId, selectedTeam, isOffline);
  const { statistics, tutorials, activity } = queries;
  const scrollPosition = useScrollPosition(activity.onEndReached);
  const openSheet = useStatusSheet(componentId, selectedTeam);
  const { showCarousel, onCloseCarousel } = useFirstVisit(componentId);

  // Said once: no section has anything to show, and trying again helps none of them.
  if (isAuthorizationError(statistics.error))
    return <QueryErrorView error={statistics.error} onRefetch={queries.onRefetchQueries} onLogout={logOut} />;

  return (
    <>
      <OverviewView
        componentId={componentId}
        isOffline={isOffline}
        {...scrollPosition}
        statisticsData={statistics.data}
        statisticsLoading={statistics.loading}
        statisticsError={statistics.data ? undefined : statistics.error}
        activityLoading={activity.loading}
        activityError={activity.error}
        messages={activity.messages}
        tutorialsLoading={tutorials.loading && !tutorials.data}
        showNewUserModule={!!tutorials.data?.me?.tutorials?.overviewFirstSteps?.remainingSteps.length}
        toDoListOptions={getToDoOptions(queries, { selectedTeam, onSetSelectedTeam }, openSheet)}
        onRefetchQueries={queries.onRefetchQueries}
        onRefetchUserTutorials={() => refetchAll(tutorials)}
        onOpenSheet={openSheet}
      />
      <Suspense>{showCarousel && <OverviewAwarenessCarousel show onClose={onCloseCarousel} />}</Suspense>
    </>
  );
}
