import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import { formatDuration } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { PropsOf } from "#/layouts/screens";
import { getUserWorkOrderTimeList } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { EntryTotal } from "#/workorders/details/entries/EntryTotal";
import type { SummaryUser } from "#/workorders/details/entries/SummarySection";
import { useRefreshQueries } from "#/workorders/details/entries/useRefreshQueries";
import { ProvideTimeCreation } from "#/workorders/shared/time/overview/ProvideTimeCreation";
import { TimeTypeSection } from "#/workorders/shared/time/overview/TimeTypeSection";
import { WorkOrderTimeSummariesQueryDocument } from "#/workorders/shared/time/overview/WorkOrderTimeSummariesQuery.generated";
import { WorkOrderTimeTypeSummaryQueryDocument } from "#/workorders/shared/time/overview/WorkOrderTimeTypeSummaryQuery.generated";
import { WorkOrderTimePermissionQueryDocument } from "#/workorders/shared/time/WorkOrderTimePermissionQuery.generated";

type Props = PropsOf<"screens.workorder.details.timesummaries">;

export function WorkOrderTimeSummariesScreen({ componentId, workOrderId }: Props) {
  const { t } = useTranslation();
  const localization = useLocalizationInformation();
  const { user: me } = useAuthUserRole();
  const viewCost = useOrganizationPermissions().workOrderTimes?.viewCost;
  const { data, ...query } = useZLQuery(WorkOrderTimeSummariesQueryDocument, {
    variables: { id: workOrderId },
  });
  const refresh = useRefreshQueries(workOrderId, "WorkOrderTimeSummaries::handleRefresh", [
    WorkOrderTimeSummariesQueryDocument,
    WorkOrderTimeTypeSummaryQueryDocument,
    WorkOrderTimePermissionQueryDocument,
  ]);

  const { myTotalTime, myTotalCost, totalTime, totalCost } = data?.workOrder?.timeInfo ?? {};
  const showCost = (cents: number | null | undefined, isMine: boolean) =>
    isPermissionAllowed(viewCost, { me: isMine }) ? formatCentsCurrency(cents ?? 0, localization) : undefined;
  const openUser = (user: SummaryUser) =>
    void navigation.push(componentId, getUserWorkOrderTimeList({ workOrderId, user }));

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} refetch={refresh}>
      {() =>
        data?.workOrder &&
        me && (
          <ProvideTimeCreation componentId={componentId} workOrderId={workOrderId} onCreate={refresh}>
            {() => (
              <FormScrollView backgroundColor="backgroundDefault" refreshControl={<AsyncRefreshControl />}>
                <EntryTotal
                  figure={formatDuration(myTotalTime ?? 0)}
                  detail={showCost(myTotalCost, true)}
                  label={t("work-orders-time::myTime")}
                  onPress={() => openUser(me)}
                />
                <EntryTotal
                  figure={formatDuration(totalTime ?? 0)}
                  detail={showCost(totalCost, false)}
                  label={t("work-orders-time::totalTime")}
                />
                {Object.values(IWorkOrderTimeType).map((type) => (
                  <TimeTypeSection key={type} workOrderId={workOrderId} type={type} onPress={openUser} />
                ))}
                <FloatingCreateButton.BottomSpacer />
              </FormScrollView>
            )}
          </ProvideTimeCreation>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
