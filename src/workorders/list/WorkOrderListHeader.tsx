import { use } from "react";
import { ITipsAndNewsType } from "#/data/schema.generated";
import { useStopwatchStates } from "#/data/store/stopwatch";
import { getWorkOrderListFilterScreen } from "#/layouts/workOrders";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { TipsAndNewsCard } from "#/onboarding/shared/TipsAndNewsCard";
import { TipsAndNewsContext } from "#/onboarding/shared/TipsAndNewsProvider";
import { navigation } from "#/platform/navigation/navigation";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";

const StopwatchSectionContainer = showWhenLoaded(
  loadOnce(
    async () =>
      (await import("#/workorders/shared/time/stopwatch/StopwatchSectionContainer"))
        .StopwatchSectionContainer,
  ),
);

interface Props {
  componentId: string;
  todoWorkOrders: readonly WorkOrderOfList[];
}

/** What scrolls with the list, above its sections. Each part reads its own data, so that the rows needn't render. */
export function WorkOrderListHeader({ componentId, todoWorkOrders }: Props) {
  const tipsAndNews = use(TipsAndNewsContext);
  const hasStopwatches = Object.keys(useStopwatchStates()).length > 0;
  return (
    <>
      {tipsAndNews && (
        <TipsAndNewsCard
          componentId={componentId}
          newsType={ITipsAndNewsType.NativeFilter}
          tipsAndNews={tipsAndNews}
          onTakeMeThere={() => navigation.push(componentId, getWorkOrderListFilterScreen(componentId))}
        />
      )}
      <DemoModeBannerContainer componentId={componentId} tutorial="workOrderTutorial" />
      {hasStopwatches && (
        <StopwatchSectionContainer
          componentId={componentId}
          from="WorkOrdersContainer"
          workOrders={todoWorkOrders}
        />
      )}
    </>
  );
}
