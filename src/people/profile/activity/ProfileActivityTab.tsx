import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { capitalizeFirstLetter } from "#/i18n/strings";
import { getProfileActivityHistory } from "#/layouts/people";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderDetails, getWorkOrderHistoryList } from "#/layouts/workOrders";
import { ActivityStreamPreview } from "#/messaging/shared/activity/ActivityStreamPreview";
import { useActivitySettings } from "#/messaging/shared/activity/useActivitySettings";
import { ProfileActivitySummaryQueryDocument } from "#/people/profile/activity/ProfileActivitySummaryQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { Section } from "#/ui/rows/Section";
import { WorkOrderHistoryPreview } from "#/workorders/shared/rows/WorkOrderHistoryPreview";

type Props = PropsOf<"screens.profile.activity.history">;

const pagination = { limit: ZL_PAGINATION_LIMIT.MINUSCULE, cursor: "" };

/** A person's latest activity and work orders. */
export function ProfileActivityTab({ componentId, userId, orgId }: Props) {
  const { t } = useTranslation();
  const { workOrder, workOrders } = useEntityLabels();
  const { showComments, showAllUpdates } = useActivitySettings();
  const { data, ...request } = useZLQuery(ProfileActivitySummaryQueryDocument, {
    variables: { userId, orgId, pagination, showComments, showAllUpdates },
  });
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);
  const words = { workOrder: workOrder.toLowerCase(), workOrders: workOrders.toLowerCase() };

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        data?.user && (
          <FormScrollView refreshControl={<AsyncRefreshControl />}>
            <Section title={t("users-profile::recentActivity")}>
              <ActivityStreamPreview
                activity={data.user.activity ?? {}}
                onGoToActivityList={() => open(getProfileActivityHistory({ userId, orgId }))}
              />
            </Section>
            <Spacer.LegacyGray />
            <Section title={capitalizeFirstLetter(t("workOrders::workOrderHistory", words))}>
              <WorkOrderHistoryPreview
                workOrders={data.user.workOrders?.data}
                hasMore={!!data.user.workOrders?.hasMore}
                onGoToWorkOrder={(id) => open(getWorkOrderDetails(id))}
                onGoToWorkOrderList={() => open(getWorkOrderHistoryList(userId))}
              />
            </Section>
            <Spacer />
          </FormScrollView>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
