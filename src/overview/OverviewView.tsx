import { Suspense, useEffect, useState } from "react";
import { type ScrollViewProps, StyleSheet } from "react-native";
import { WorkstationSignOutBanner } from "#/auth/shared/WorkstationSignOutBanner";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import type { IOverviewStatisticsQuery } from "#/overview/data/OverviewStatisticsQuery.generated";
import { OverviewQuickActions } from "#/overview/figures/OverviewQuickActions";
import { OverviewStatistics } from "#/overview/figures/OverviewStatistics";
import { AfterFigures } from "#/overview/page/AfterFigures";
import { CreateButton } from "#/overview/page/CreateButton";
import { Greeting } from "#/overview/page/Greeting";
import { OfflineNotice } from "#/overview/page/OfflineNotice";
import type { OpenStatusSheet } from "#/overview/sheets/useStatusSheet";
import { OverviewToDoList } from "#/overview/todo/OverviewToDoList";
import type { OverviewToDoOption } from "#/overview/todo/OverviewToDoOption";
import { lazyComponent } from "#/platform/runtime/lazyComponent";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useWorkstationModeIsActive } from "#/session/workstationMode";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { Loader } from "#/ui/feedback/Loader";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";

// This is the first screen after a start: what few people see, or only after scrolling, is loaded later.
const OverviewOnboardingList = lazyComponent(
  async () => (await import("#/overview/firstSteps/OverviewOnboardingList")).OverviewOnboardingList,
);
const OverviewRecentActivity = lazyComponent(
  async () => (await import("#/overview/page/OverviewRecentActivity")).OverviewRecentActivity,
);

interface Props {
  componentId: string;
  isOffline: boolean;
  isAtTop: boolean;
  statisticsData?: IOverviewStatisticsQuery;
  statisticsLoading: boolean;
  /** Errors are given only if there is nothing to show. */
  statisticsError?: Error;
  activityLoading: boolean;
  activityError?: Error;
  messages: readonly ThreadMessage[];
  tutorialsLoading: boolean;
  showNewUserModule: boolean;
  toDoListOptions: readonly OverviewToDoOption[];
  onRefetchQueries: () => void;
  onRefetchUserTutorials: () => void;
  onScroll: ScrollViewProps["onScroll"];
  onOpenSheet: OpenStatusSheet;
}

export function OverviewView({ componentId, onRefetchQueries, onOpenSheet, ...props }: Props) {
  const { statisticsData, statisticsLoading } = props;
  const isDemo = useAuthUserRole().organization?.demoMode?.enabled;
  const isWorkstation = useWorkstationModeIsActive();
  const [banner, setBanner] = useState<BannerRecord>();
  // The first steps appear above the figures, which would move from under the finger if they were drawn before.
  const awaitsFirstSteps = useBriefWait(props.tutorialsLoading);
  if (props.isOffline) return <OfflineNotice />;

  const pinned = isDemo ? (
    <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
  ) : (
    isWorkstation && <WorkstationSignOutBanner source="OverviewContainer" />
  );
  const loader = <Loader style={styles.loader} />;

  return (
    <BannerContainer banner={banner}>
      <FormScrollView
        backgroundColor="backgroundShade"
        refreshControl={<AsyncRefreshControl onRefresh={async () => onRefetchQueries()} />}
        stickyHeaderIndices={pinned ? [0] : undefined}
        scrollEventThrottle={16}
        onScroll={props.onScroll}
      >
        {pinned}
        <Greeting />
        <OverviewQuickActions
          componentId={componentId}
          dueTodayCount={statisticsData?.me?.organization?.dueTodayWOCount ?? 0}
          statisticsLoading={statisticsLoading}
          onOpenSheet={onOpenSheet}
        />
        {awaitsFirstSteps ? (
          loader
        ) : (
          <Suspense fallback={loader}>
            {props.showNewUserModule && (
              <OverviewOnboardingList
                componentId={componentId}
                onRefetchUserTutorials={props.onRefetchUserTutorials}
                onSetBanner={setBanner}
              />
            )}
            <OverviewStatistics
              statisticsData={statisticsData}
              statisticsLoading={statisticsLoading}
              error={props.statisticsError}
              onRetry={onRefetchQueries}
              onOpenSheet={onOpenSheet}
            />
            <OverviewToDoList componentId={componentId} options={props.toDoListOptions} />
            <AfterFigures>
              <Suspense fallback={loader}>
                <OverviewRecentActivity
                  loading={props.activityLoading}
                  error={props.activityError}
                  messages={props.messages}
                  onRetry={onRefetchQueries}
                />
              </Suspense>
            </AfterFigures>
          </Suspense>
        )}
        <FloatingCreateButton.ForceBottomSpacer />
      </FormScrollView>
      <CreateButton componentId={componentId} showsLabel={props.isAtTop} />
    </BannerContainer>
  );
}

const PATIENCE = 2000;

/** True until `isPending` first ends, and for two seconds at most. */
function useBriefWait(isPending: boolean): boolean {
  const [isOver, setOver] = useState(!isPending);
  if (!isOver && !isPending) setOver(true);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return !isOver;
}

const styles = StyleSheet.create({ loader: { margin: 6 * baseUnit } });
